import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

const { xs, m, l } = spaceTokens;

export const styles = StyleSheet.create({
  /** The tiles bring their own space below. */
  column: { paddingTop: m, paddingHorizontal: m },
  card: { flexDirection: 'row', minHeight: 200, overflow: 'hidden', borderRadius: 8 },
  withMargin: { marginBottom: m },
  texts: { width: '56%', justifyContent: 'space-between', gap: l, padding: m },
  heading: { gap: xs },
  picture: { flex: 1, justifyContent: 'flex-end' },
  /** As wide as its column, at its own proportions. */
  image: { width: '100%', height: 'auto' },
});

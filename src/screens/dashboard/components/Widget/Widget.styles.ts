import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

const { xs, m, l } = spaceTokens;

export const styles = StyleSheet.create({
  /** The tiles bring their own space below. */
  Column: { paddingTop: m, paddingHorizontal: m },
  Card: { flexDirection: 'row', minHeight: 200, overflow: 'hidden', borderRadius: 8 },
  withMargin: { marginBottom: m },
  Texts: { width: '56%', justifyContent: 'space-between', gap: l, padding: m },
  Heading: { gap: xs },
  Picture: { flex: 1, justifyContent: 'flex-end' },
  /** As wide as its column, at its own proportions. */
  Image: { width: '100%', height: 'auto' },
});

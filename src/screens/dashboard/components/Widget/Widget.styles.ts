import { StyleSheet } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';

const { xs, m, l } = spaceTokens;

export const styles = StyleSheet.create({
  /** Off if the surrounding list provides the space. */
  column: { paddingTop: m, paddingHorizontal: m },
  card: { flexDirection: 'row', minHeight: 200, overflow: 'hidden', borderRadius: 8 },
  stacked: { flexDirection: 'column' },
  withMargin: { marginBottom: m },
  texts: { width: '56%', justifyContent: 'space-between', gap: l, padding: m },
  wideTexts: { width: '100%' },
  heading: { gap: xs },
  picture: { flex: 1, alignItems: 'flex-end', justifyContent: 'flex-end' },
  pictureBelow: { flexGrow: 0, flexBasis: 'auto', alignSelf: 'flex-end', width: '44%' },
  /** As wide as its column on a phone, with its own aspect ratio. */
  image: { width: '100%', maxWidth: 200, height: 'auto' },
});

/*
 * Lays out a scrolling sheet with a white title block and padded content on a cream ground.
 */
import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { s, m, l, xl } = spaceTokens;

/**
 * For a divider among the items of Content, the gap of s and the margin of xl - s add up to xl on
 * each side of the line.
 */
export const styles = StyleSheet.create({
  withMargin: { marginBottom: m },
  ScrollView: { flex: 1, marginBottom: l, backgroundColor: Colours.Core.CoreCream },
  TitleBlock: {
    alignItems: 'center',
    paddingHorizontal: m,
    paddingBottom: l,
    backgroundColor: Colours.Greyscale.White,
  },
  Title: { marginTop: m },
  Content: { gap: s, paddingTop: l, paddingHorizontal: m, paddingBottom: xl },
  CentredItem: { alignItems: 'center' },
  Text: { flexShrink: 1 },
  Row: { flexDirection: 'row', justifyContent: 'space-between', gap: m },
  Divider: { height: 1, marginVertical: xl - s, backgroundColor: Colours.Opacities.BlackOpacity10 },
});

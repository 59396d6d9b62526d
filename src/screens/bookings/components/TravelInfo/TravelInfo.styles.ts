/*
 * Styles the guidance sheet and the margin of the card that opens it.
 */
import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';

const { s, m, l, xl } = spaceTokens;

/**
 * The divider's margin is xl - s because the content's gap already adds s above and below it,
 * which makes xl in total.
 */
export const styles = StyleSheet.create({
  withMargin: { marginBottom: m },
  scrollView: { flex: 1, backgroundColor: Colours.Core.CoreCream },
  titleBlock: {
    alignItems: 'center',
    paddingHorizontal: m,
    paddingBottom: l,
    backgroundColor: Colours.Greyscale.White,
  },
  title: { marginTop: m },
  content: { gap: s, paddingTop: l, paddingHorizontal: m, paddingBottom: xl + l },
  centredItem: { alignItems: 'center' },
  row: { flexDirection: 'row', gap: m },
  travelClass: { flex: 1 },
  divider: { height: 1, marginVertical: xl - s, backgroundColor: Colours.Opacities.BlackOpacity10 },
});

import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';
import { CARD_PRESSED_OPACITY } from '@/components/shared/Touchable';

export const styles = StyleSheet.create({
  container: { overflow: 'hidden', marginTop: spaceTokens.m, borderRadius: 8 },
  pressed: { opacity: CARD_PRESSED_OPACITY },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaceTokens.xs,
    paddingVertical: spaceTokens.xs,
    paddingHorizontal: spaceTokens.m,
    backgroundColor: Colours.Shades.BlueShade20,
  },
  headerLeft: { flexDirection: 'row', alignItems: 'center' },
  subsetWarningIcon: { marginLeft: spaceTokens.xs },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spaceTokens.m,
    backgroundColor: Colours.Greyscale.MistGrey,
  },
  station: { flex: 1 },
  journeyIcon: { marginHorizontal: spaceTokens.m },
});

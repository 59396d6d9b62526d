import { StyleSheet } from 'react-native';

import { Colours, spaceTokens } from '@/components/shared/tokens';
import { CARD_PRESSED_OPACITY } from '@/components/shared/Touchable';

export const styles = StyleSheet.create({
  Container: { overflow: 'hidden', marginTop: spaceTokens.m, borderRadius: 8 },
  pressed: { opacity: CARD_PRESSED_OPACITY },
  Header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaceTokens.xs,
    paddingVertical: spaceTokens.xs,
    paddingHorizontal: spaceTokens.m,
    backgroundColor: Colours.Shades.BlueShade20,
  },
  HeaderLeft: { flexDirection: 'row', alignItems: 'center' },
  SubsetWarningIcon: { marginLeft: spaceTokens.xs },
  Body: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spaceTokens.m,
    backgroundColor: Colours.Greyscale.MistGrey,
  },
  Station: { flex: 1 },
  JourneyIcon: { marginHorizontal: spaceTokens.m },
});

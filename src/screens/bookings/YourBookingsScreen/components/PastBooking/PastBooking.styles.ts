/*
 * Styles of the card for a past booking: a dark header above a light body.
 */
import { StyleSheet } from 'react-native';

import { isSmallDevice } from '@/components/shared/device';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { CARD_PRESSED_OPACITY } from '@/components/shared/Touchable';

/**
 * `overflow: 'hidden'` clips the backgrounds of header and body to the rounded corners of the
 * container. The header may wrap, so a long date or large text moves the booking reference to a
 * second line instead of squeezing it.
 */
export const styles = StyleSheet.create({
  container: { overflow: 'hidden', marginTop: spaceTokens.m, borderRadius: 8 },
  pressed: { opacity: CARD_PRESSED_OPACITY },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: spaceTokens.xs,
    paddingVertical: spaceTokens.xs,
    paddingHorizontal: spaceTokens.m,
    backgroundColor: Colours.Shades.BlueShade20,
  },
  headerLeft: { flexDirection: 'row', alignItems: 'center' },
  subsetWarningIcon: { marginLeft: spaceTokens.xs },
  body: {
    // On the smallest phones "Amsterdam" needs the room.
    gap: isSmallDevice() ? spaceTokens.xs : spaceTokens.m,
    padding: spaceTokens.m,
    backgroundColor: Colours.Greyscale.MistGrey,
  },
});

/*
 * Styles of the card for an upcoming booking and of the notice on its picture. From top to bottom
 * the card has an optional red warning, a header with a picture, and a body with the journey and
 * hotels.
 */
import { StyleSheet } from 'react-native';

import { isSmallDevice } from '@/components/shared/device';
import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';
import { CARD_PRESSED_OPACITY } from '@/components/shared/Touchable';

const { White } = Colours.Greyscale;

/**
 * A minimum for the header and not a fixed height. The picture fills the header from edge to edge,
 * so it grows along when large text needs more room.
 */
const IMAGE_HEIGHT = 138;

/**
 * The `auto` sizes of the picture and the fade override the size that a bundled image brings with
 * it, so that their edges decide. The title's `marginTop: 'auto'` keeps it at the bottom even
 * without a notice, when `space-between` would put a single child at the top. The hotel name stops
 * at 75% to leave room for the nights.
 */
export const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    marginBottom: isSmallDevice() ? spaceTokens.xs : spaceTokens.s,
    borderRadius: 8,
    backgroundColor: Colours.Shades.BlueShade20,
  },
  pressed: { opacity: CARD_PRESSED_OPACITY },
  cardWarning: {
    minHeight: 20,
    justifyContent: 'center',
    paddingHorizontal: spaceTokens.m,
    backgroundColor: Colours.Messaging.ErrorRed,
  },
  cardHeader: {
    minHeight: IMAGE_HEIGHT,
    justifyContent: 'space-between',
    gap: spaceTokens.xs,
    padding: spaceTokens.m,
  },
  image: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  fade: { position: 'absolute', bottom: 0, left: 0, right: 0, width: 'auto', height: 72 },
  cardHeaderTitle: { marginTop: 'auto' },
  notificationContainer: {
    alignSelf: 'flex-end',
    maxWidth: '80%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spaceTokens.xxs,
    paddingHorizontal: spaceTokens.xs,
    borderRadius: borderRadiusToken,
    backgroundColor: White,
  },
  notificationDot: { width: 8, height: 8, marginRight: spaceTokens.xs, borderRadius: 4 },
  notificationText: { flexShrink: 1 },
  cardBody: { padding: spaceTokens.m },
  info: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: spaceTokens.xs,
  },
  dateContainer: { flexDirection: 'row', alignItems: 'center', gap: spaceTokens.xs },
  journey: { gap: spaceTokens.s, marginTop: spaceTokens.xs },
  /** Moves the two lines of a return journey up, so that they are centred. */
  returnIcon: { top: 4 },
  hotelDetails: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: spaceTokens.s,
    paddingTop: spaceTokens.s,
    borderTopWidth: 1,
    borderTopColor: White,
  },
  hotelName: {
    maxWidth: '75%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaceTokens.xs,
  },
  hotelText: { flexShrink: 1 },
});

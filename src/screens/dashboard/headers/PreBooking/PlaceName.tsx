/*
 * Shows the name of the place that is visible in the carousel, which it reads from a context, so
 * that only the name has to change with the picture. The name stands beside the footer's block, or
 * above it on narrow phones and with large text. That choice sets the available width, and the
 * width sets the font size.
 */
import { createContext, use } from 'react';
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { deviceWidth } from '@/components/shared/device';
import { useIsTextLarge } from '@/components/shared/Pair';
import { Colours, spaceTokens, textOnPicture } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import { useFontScale } from '@/platform/text';

import {
  IS_NAME_ABOVE_BLOCK,
  PRE_BOOKING_BLOCK_HEIGHT,
  PRE_BOOKING_BLOCK_WIDTH,
} from './constants';
import type { Place } from './places';
import { useOfferedReward } from './useOfferedReward';

const { White } = Colours.Greyscale;

const LARGEST = 28;
/** The width of a character relative to the font size, in the widest of the names. */
const LETTER_WIDTH = 0.65;

/** Words can't be broken, so the longest one determines the font size. */
function getFontSize(name: string, room: number): number {
  // In a room of 150, a longest word of ten letters gives 150 / 6.5, rounded down to 23. Five
  // letters would give 46 and are held at 28, as is an empty name, where the division gives
  // Infinity.
  const longest = Math.max(...name.split(/[\s-]/).map(word => word.length));
  return Math.min(LARGEST, Math.floor(room / (longest * LETTER_WIDTH)));
}

export const VisiblePlace = createContext<Place | undefined>(undefined);

export function PlaceName() {
  // Undefined outside a provider, and then the caption for Paris is used.
  const place = use(VisiblePlace);
  const name = i18n.t(place?.caption ?? 'places.label.paris');
  const isTextLarge = useIsTextLarge();
  const isAboveBlock = isTextLarge || IS_NAME_ABOVE_BLOCK;
  const room =
    deviceWidth - spaceTokens.m - (isAboveBlock ? spaceTokens.m : PRE_BOOKING_BLOCK_WIDTH);
  // The text is enlarged by the font scale when drawn, so the room is divided by it first.
  const fontSize = getFontSize(name, room / useFontScale());
  // The reward needs the room above the block for itself.
  const reward = useOfferedReward();
  if (reward && isAboveBlock) return null;
  return (
    <View
      style={[styles.place, isAboveBlock && styles.aboveBlock, { width: room + spaceTokens.m }]}
    >
      <CorvantaText variant="BodyM" colour={White} style={textOnPicture}>
        {i18n.t('dashboard.preTravel.goWithCorvanta')}
      </CorvantaText>
      <CorvantaText
        variant="BrandSemiHeadingL"
        colour={White}
        margin={0}
        style={[textOnPicture, { fontSize, lineHeight: Math.round(fontSize * 1.15) }]}
      >
        {name}
      </CorvantaText>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    paddingLeft: spaceTokens.m,
    paddingBottom: spaceTokens.m,
  },
  aboveBlock: { bottom: PRE_BOOKING_BLOCK_HEIGHT },
});

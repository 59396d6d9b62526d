import { vh } from '@/components/legacy/windowShare';
import { deviceWidth } from '@/components/shared/device';

export const PRE_BOOKING_HEADER_HEIGHT = vh(70);
export const PRE_BOOKING_BLOCK_WIDTH = 231;
export const PRE_BOOKING_BLOCK_HEIGHT = 156;

/** On narrow phones there is no room for the place's name next to the block. */
export const IS_NAME_ABOVE_BLOCK = deviceWidth - PRE_BOOKING_BLOCK_WIDTH < 120;

/**
 * The slanted side cuts 40 points into the block, so it has to grow further to cover the screen.
 */
export const BLOCK_MAX_SCALE = 1 + deviceWidth / (PRE_BOOKING_BLOCK_WIDTH - 40);

/** How long a place is shown, and how long the transition to the next one takes. */
export const CAROUSEL_INTERVAL = 5000;
export const CAROUSEL_TRANSITION = 2000;

import { vh } from '@/components/legacy/windowShare';
import { deviceWidth } from '@/components/shared/device';

export const PRE_BOOKING_HEADER_HEIGHT = vh(70);
export const PRE_BOOKING_BLOCK_WIDTH = 231;
export const PRE_BOOKING_BLOCK_HEIGHT = 156;

/** The slanted side reaches 40 points into the block, which therefore has to grow further. */
export const BLOCK_MAX_SCALE = 1 + deviceWidth / (PRE_BOOKING_BLOCK_WIDTH - 40);

/** How long a place stands, and how long the next one takes to slide in. */
export const CAROUSEL_INTERVAL = 5000;
export const CAROUSEL_TRANSITION = 2000;

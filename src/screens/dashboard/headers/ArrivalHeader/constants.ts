import { vh } from '@/components/legacy/windowShare';
import { deviceWidth } from '@/components/shared/device';
import { spaceTokens } from '@/components/shared/tokens';

export const ARRIVAL_HEADER_HEIGHT = vh(60);
export const ARRIVAL_HEADER_BLOCK_WIDTH = deviceWidth - 2 * spaceTokens.l;
export const ARRIVAL_HEADER_BLOCK_HEIGHT = 190;
export const ARRIVAL_HEADER_FOOTER_HEIGHT = 64;

/** Slightly wider than the screen, since the block's corners are slanted. */
export const BLOCK_MAX_SCALE = (deviceWidth + 30) / ARRIVAL_HEADER_BLOCK_WIDTH;

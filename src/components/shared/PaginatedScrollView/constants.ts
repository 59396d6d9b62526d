import { spaceTokens } from '@/components/shared/tokens';

/** The width of the current page's dot. */
export const EXPANDIND_DOT_WIDTH = spaceTokens.l;
export const DOT_HEIGHT = spaceTokens.xs;
export const INACTIVE_DOT_OPACITY = 0.72;

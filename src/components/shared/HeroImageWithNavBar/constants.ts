/**
 * The picture's height, from which the scroll thresholds are derived too.
 */
export const HERO_IMAGE_HEIGHT = 281;

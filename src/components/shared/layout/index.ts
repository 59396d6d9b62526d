/** The block with the slanted edge at the bottom of a header, as wide as the device. */
export const BLOCK_HEIGHT = 50;

/** The edge's width divided by its height. */
export const TRIANGLE_ASPECT_RATIO = 9.375;

/** The block with the slanted edge at the foot of a header, as wide as the device. */
export const BLOCK_HEIGHT = 50;

/** Width divided by height of that edge. */
export const TRIANGLE_ASPECT_RATIO = 9.375;

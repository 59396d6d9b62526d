/** In points. Pages with a bar of their own have the same, so that nothing jumps when they open another. */
export const topBarSizes = { height: 52, side: 4, button: 44, icon: 24 };

/** The bars keep their height, so their text can grow only a little with the phone's text size. */
export const LARGEST_BAR_SCALE = 1.2;

/**
 * For a bar above another dark part of the page, which then begins under the bar. When browsers
 * scale a page by a fraction, edges get soft, and a bright line would show between the two.
 */
export const overNextPart = { zIndex: 1, marginBottom: -1 } as const;

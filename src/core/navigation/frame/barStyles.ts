/** In points. Pages with a bar of their own have the same, so that nothing jumps when they open another. */
export const topBarSizes = { height: 52, side: 4, button: 44, icon: 24 };

/** The bars keep their height, so their text can grow only a little with the phone's text size. */
export const LARGEST_BAR_SCALE = 1.2;

/** Phones need no help with this. */
export const pressBySpace = (_press?: () => void) => ({});

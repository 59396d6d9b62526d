/** On phones a key that presses one control presses them all. */
export const pressBySpace = (_press: () => void) => ({});

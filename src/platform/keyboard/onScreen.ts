/** On phones and tablets, where it covers half of the page for as long as a field has the focus. */
export const isKeyboardOnScreen = window.matchMedia('(pointer: coarse)').matches;

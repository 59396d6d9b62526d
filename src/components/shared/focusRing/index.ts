/** Phones draw their own mark around what the keyboard has reached. */
export function installFocusRing() {}

export const ringInside = {};

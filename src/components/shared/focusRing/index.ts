/** Phones mark the focused element by themselves. */
export function installFocusRing() {}

export const ringInside = {};

/** On a phone screens open one another, and nobody else does. */
export function offerScreens() {}

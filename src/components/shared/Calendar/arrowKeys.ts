/** Phones need no arrow keys: every day can be focused. */
export const moveByArrows = (_isStop: boolean) => ({});

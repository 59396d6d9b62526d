/** On phones every day is a stop of its own. */
export const moveByArrows = (_isStop: boolean) => ({});

/**
 * Takes the room that is left, as `flex: 1` does. That starts from nothing, which on a phone counts
 * only where there is a height to share out; a browser would make all rows of a page equally high.
 */
export const fill = { flexGrow: 1, flexShrink: 1 } as const;

/**
 * Fills the remaining space, as `flex: 1` does on phones. In a browser `flex: 1` would make all
 * rows of a page equally high.
 */
export const fill = { flexGrow: 1, flexShrink: 1 } as const;

type Joined<Parts> = Parts extends readonly [infer First, ...infer Rest]
  ? First & Joined<Rest>
  : unknown;

/**
 * Joins texts to one table; what comes later holds. The table has no prototype, and so engines take it
 * for a dictionary from the start: a literal of 1,500 entries costs a start fifty times as much.
 */
export const joinTexts = <const Parts extends readonly object[]>(...parts: Parts): Joined<Parts> =>
  Object.assign(Object.create(null), ...parts);

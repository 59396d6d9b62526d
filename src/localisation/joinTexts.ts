type Joined<Parts> = Parts extends readonly [infer First, ...infer Rest]
  ? First & Joined<Rest>
  : unknown;

/**
 * Merges texts into one table; later ones override earlier ones. The table has no prototype, so
 * that engines store it as a dictionary from the start. With a normal object 1,500 entries take
 * fifty times as long.
 */
export const joinTexts = <const Parts extends readonly object[]>(...parts: Parts): Joined<Parts> =>
  Object.assign(Object.create(null), ...parts);

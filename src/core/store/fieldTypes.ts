type Fields = Record<string, unknown>;

const kindOf = (value: unknown) =>
  Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value;

const isFields = (value: unknown): value is Fields => kindOf(value) === 'object';

/**
 * Treats a saved value as missing if its type differs from the initial value's. Otherwise screens
 * would crash on it at every start. If the initial value is null, any type is accepted.
 */
export function mendTypes(saved: unknown, initial: unknown): unknown {
  if (initial === null || initial === undefined) return saved;
  if (kindOf(saved) !== kindOf(initial)) return initial;
  if (!isFields(saved) || !isFields(initial)) return saved;

  const mended = Object.entries(saved).flatMap(([field, value]) => {
    const right = mendTypes(value, initial[field]);
    return right === value ? [] : [[field, right]];
  });
  // Returns the same record if nothing is wrong, since a new one would be saved again.
  return mended.length > 0 ? { ...saved, ...Object.fromEntries(mended) } : saved;
}

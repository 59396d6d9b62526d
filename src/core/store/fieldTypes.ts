type Fields = Record<string, unknown>;

const kindOf = (value: unknown) =>
  Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value;

const isFields = (value: unknown): value is Fields => kindOf(value) === 'object';

/**
 * A saved value of another type than the initial one counts as missing, or screens would fail on it
 * at every start. Where the initial value says nothing of the type, whatever was saved stands.
 */
export function mendTypes(saved: unknown, initial: unknown): unknown {
  if (initial === null || initial === undefined) return saved;
  if (kindOf(saved) !== kindOf(initial)) return initial;
  if (!isFields(saved) || !isFields(initial)) return saved;

  const mended = Object.entries(saved).flatMap(([field, value]) => {
    const right = mendTypes(value, initial[field]);
    return right === value ? [] : [[field, right]];
  });
  // The same record when all is well, since a new one would be written out again.
  return mended.length > 0 ? { ...saved, ...Object.fromEntries(mended) } : saved;
}

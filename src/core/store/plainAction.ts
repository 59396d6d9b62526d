/** An action of the older kind: its fields stand beside the type, not under `payload`. */
export function plainAction<Values extends unknown[], Fields extends object>(
  type: string,
  makeFields: (...values: Values) => Fields,
) {
  const create = (...values: Values) => ({ type, ...makeFields(...values) });
  return Object.assign(create, { type });
}

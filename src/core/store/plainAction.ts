/** An older kind of action, with its fields next to `type` instead of in `payload`. */
export function plainAction<Values extends unknown[], Fields extends object>(
  type: string,
  makeFields: (...values: Values) => Fields,
) {
  const create = (...values: Values) => ({ type, ...makeFields(...values) });
  return Object.assign(create, { type });
}

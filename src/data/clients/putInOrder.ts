/** In its place, a stored ticket may still be valid. */
const isMissingTicket = (place: unknown, field: string) => place === null && field === 'tickets';

function putListInOrder(list: unknown[], field: string): unknown[] {
  const places = list.map(place => putInOrder(place));
  const filled = places.filter(place => place !== null || isMissingTicket(place, field));
  const isSame = filled.length === list.length && filled.every((place, at) => place === list[at]);
  return isSame ? list : filled;
}

/**
 * Most fields of the services can be null. Screens rely on lists without empty places, and on lists for
 * both directions of a booking. Returns the same record if nothing is wrong, since a new one would be
 * drawn again.
 */
export function putInOrder<Value>(value: Value, field?: string): Value;
export function putInOrder(value: unknown, field = ''): unknown {
  if (value === null) return field === 'outbound' || field === 'inbound' ? [] : null;
  if (typeof value !== 'object') return value;
  if (Array.isArray(value)) return putListInOrder(value, field);

  let inOrder = value as Record<string, unknown>;
  for (const name of Object.keys(value)) {
    const part = inOrder[name];
    const right = putInOrder(part, name);
    if (right !== part) inOrder = { ...inOrder, [name]: right };
  }
  return inOrder;
}

/**
 * Most fields of the services can be null. Screens rely on lists without empty places, and on lists for
 * both directions of a booking.
 */
export function putInOrder<Value>(value: Value, field?: string): Value;
export function putInOrder(value: unknown, field = ''): unknown {
  if (value === null) return field === 'outbound' || field === 'inbound' ? [] : null;
  if (typeof value !== 'object') return value;
  if (Array.isArray(value)) {
    const places = value.map(place => putInOrder<unknown>(place));
    // In the place of a missing ticket, a stored one may still be valid.
    return field === 'tickets' ? places : places.filter(place => place !== null);
  }
  return Object.fromEntries(
    Object.entries(value).map(([name, part]) => [name, putInOrder<unknown>(part, name)]),
  );
}

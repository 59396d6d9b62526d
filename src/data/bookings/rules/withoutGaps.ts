import type { Booking } from '../state';

/** The part of a response that failed. Some services don't say. */
type Failure = { path?: readonly (string | number)[] };

const lacks = (fetched: unknown, stored: unknown): boolean => {
  if (stored === null || stored === undefined) return false;
  if (fetched === null || fetched === undefined) return true;
  if (typeof stored !== 'object') return false;
  const parts = fetched as Record<string, unknown>;
  return Object.entries(stored).some(([name, value]) => lacks(parts[name], value));
};

/** The path of an error starts with "bookingLogin", "booking". */
const mayHaveFailed = (field: string, failures: readonly Failure[]) =>
  failures.some(({ path }) => path?.[2] === undefined || path[2] === field);

/**
 * Returns the fetched booking. Where the service failed to return all of a field, such as the
 * passengers or legs, the stored value is kept: it is null in the response, which doesn't mean it
 * is gone.
 */
export function withoutGaps(
  fetched: Booking,
  stored: Booking,
  failures: readonly Failure[],
): Booking {
  const keepWhatFailed = ([field, value]: [string, unknown]) => {
    const known = stored[field as keyof Booking];
    return [field, mayHaveFailed(field, failures) && lacks(value, known) ? known : value];
  };
  return Object.fromEntries(Object.entries(fetched).map(keepWhatFailed)) as Booking;
}

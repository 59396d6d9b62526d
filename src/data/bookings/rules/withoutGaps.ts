import type { Booking } from '../state';

/** Where an answer has failed; some services don't say. */
type Failure = { path?: readonly (string | number)[] };

const lacks = (fetched: unknown, stored: unknown): boolean => {
  if (stored === null || stored === undefined) return false;
  if (fetched === null || fetched === undefined) return true;
  if (typeof stored !== 'object') return false;
  const parts = fetched as Record<string, unknown>;
  return Object.entries(stored).some(([name, value]) => lacks(parts[name], value));
};

/** An answer's path begins with "bookingLogin", "booking". */
const mayHaveFailed = (field: string, failures: readonly Failure[]) =>
  failures.some(({ path }) => path?.[2] === undefined || path[2] === field);

/**
 * The fetched booking, but with the stored passengers, legs or other field where the service failed to
 * give one whole: what failed comes as null, and is no news.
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

import { atLocalClock, readLocalClock } from './localClock';

/** Durations in milliseconds, for dates relative to the current time. */
export const minutes = (count: number) => count * 60_000;
export const hours = (count: number) => minutes(60 * count);
export const days = (count: number) => hours(24 * count);

/**
 * The time from now until a time of day in London, a number of days ahead: `untilClock(3,
 * '10:24')`.
 */
export function untilClock(daysAhead: number, clock: string): number {
  const { date } = readLocalClock(Date.now() + days(daysAhead), 'Europe/London');
  return atLocalClock(date, clock, 'Europe/London') - Date.now();
}

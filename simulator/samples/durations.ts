import { atLocalClock, readLocalClock } from './localClock';

/** Durations in milliseconds, for dates that are told relative to the clock. */
export const minutes = (count: number) => count * 60_000;
export const hours = (count: number) => minutes(60 * count);
export const days = (count: number) => hours(24 * count);

/** From now until this time of day in London, so many days ahead: `untilClock(3, '10:24')`. */
export function untilClock(daysAhead: number, clock: string): number {
  const { date } = readLocalClock(Date.now() + days(daysAhead), 'Europe/London');
  return atLocalClock(date, clock, 'Europe/London') - Date.now();
}

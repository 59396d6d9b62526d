import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(timezone);

/** Durations in milliseconds, for dates that are told relative to the clock. */
export const minutes = (count: number) => count * 60_000;
export const hours = (count: number) => minutes(60 * count);
export const days = (count: number) => hours(24 * count);

/** From now until this time of day in London, so many days ahead: `untilClock(3, '10:24')`. */
export function untilClock(daysAhead: number, clock: string): number {
  const day = dayjs().tz('Europe/London').add(daysAhead, 'day').format('YYYY-MM-DD');
  return dayjs.tz(`${day} ${clock}`, 'Europe/London').valueOf() - Date.now();
}

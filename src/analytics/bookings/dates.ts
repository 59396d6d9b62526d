import dayjs from 'dayjs';

import { withOffsetColon } from '@/data/bookings/rules/legTimes';

const DAY_MS = 24 * 60 * 60 * 1000;

type Instant = string | null | undefined;

/** The date of a moment in the phone's time zone, as "YYYYMMDD". */
export const formatDate = (instant: string) => dayjs(withOffsetColon(instant)).format('YYYYMMDD');

/** Adds days to a calendar date, independently of time zones. */
export function addDays(date: string, days: number): string {
  const later = new Date(date);
  later.setUTCDate(later.getUTCDate() + days);
  return later.toISOString().slice(0, 10);
}

/** Whole days, rounded up. Dates without a time count from midnight UTC. */
export function getDaysBetween(from: Instant, to: Instant): number {
  if (!from || !to) return 0;
  const days = (Date.parse(withOffsetColon(to)) - Date.parse(withOffsetColon(from))) / DAY_MS;
  // `|| 0` also turns -0 into 0.
  return Math.ceil(days) || 0;
}

import dayjs from 'dayjs';

import { withOffsetColon } from '@/data/bookings/rules/legTimes';

const DAY_MS = 24 * 60 * 60 * 1000;

type Instant = string | null | undefined;

/** The date of an instant where the phone is, as "YYYYMMDD". */
export const formatDate = (instant: string) => dayjs(withOffsetColon(instant)).format('YYYYMMDD');

/** A calendar date some days after another: no time zone may move it. */
export function addDays(date: string, days: number): string {
  const later = new Date(date);
  later.setUTCDate(later.getUTCDate() + days);
  return later.toISOString().slice(0, 10);
}

/** Whole days, rounded up; a date alone counts from its midnight in UTC. */
export function getDaysBetween(from: Instant, to: Instant): number {
  if (!from || !to) return 0;
  const days = (Date.parse(withOffsetColon(to)) - Date.parse(withOffsetColon(from))) / DAY_MS;
  // A part of a day that has passed rounds up to minus zero.
  return Math.ceil(days) || 0;
}

import dayjs from 'dayjs';
import type { Dayjs } from 'dayjs';

/** Months are numbered from 1. */
export type CalendarMonth = { month: number; year: number };

/** A row of the calendar: a month's name, or a week. Days outside the month are empty. */
export type CalendarRow = CalendarMonth & { key: string; days?: readonly (string | undefined)[] };

const DAYS_IN_WEEK = 7;

/** Written without dayjs: a year has so many days that making a date of each delays the calendar. */
function getWeeks(firstDay: Dayjs): (string | undefined)[][] {
  const month = firstDay.format('YYYY-MM');
  const dayCount = firstDay.daysInMonth();
  // Weeks start on Monday.
  const emptyPlaces = (firstDay.day() + DAYS_IN_WEEK - 1) % DAYS_IN_WEEK;
  const length = Math.ceil((emptyPlaces + dayCount) / DAYS_IN_WEEK);
  return Array.from({ length }, (_, week) =>
    Array.from({ length: DAYS_IN_WEEK }, (__, place) => {
      const date = week * DAYS_IN_WEEK + place - emptyPlaces + 1;
      return date >= 1 && date <= dayCount
        ? `${month}-${String(date).padStart(2, '0')}`
        : undefined;
    }),
  );
}

/** All rows, starting with the first day's month. */
export function getCalendarRows(firstDay: string, monthCount: number): CalendarRow[] {
  const start = dayjs(firstDay).startOf('month');
  return Array.from({ length: monthCount }, (_, index) => start.add(index, 'month')).flatMap(
    first => {
      const month = { month: first.month() + 1, year: first.year() };
      const key = first.format('YYYY-MM');
      const weeks = getWeeks(first).map((days, week) => ({
        ...month,
        key: `${key} ${week}`,
        days,
      }));
      return [{ ...month, key }, ...weeks];
    },
  );
}

import dayjs from 'dayjs';

import { CALENDAR_DATE_FORMAT } from './constants';

/** Months are numbered from 1. */
export type CalendarMonth = { month: number; year: number };

/** A row of the calendar: a month's name, or a week. Days outside the month are empty. */
export type CalendarRow = CalendarMonth & { key: string; days?: readonly (string | undefined)[] };

const DAYS_IN_WEEK = 7;

function getWeeks({ month, year }: CalendarMonth): (string | undefined)[][] {
  const first = dayjs(new Date(year, month - 1, 1));
  // Weeks start on Monday.
  const emptyPlaces = (first.day() + DAYS_IN_WEEK - 1) % DAYS_IN_WEEK;
  const length = Math.ceil((emptyPlaces + first.daysInMonth()) / DAYS_IN_WEEK);
  return Array.from({ length }, (_, week) =>
    Array.from({ length: DAYS_IN_WEEK }, (__, place) => {
      const date = week * DAYS_IN_WEEK + place - emptyPlaces + 1;
      return date >= 1 && date <= first.daysInMonth()
        ? first.date(date).format(CALENDAR_DATE_FORMAT)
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
      const weeks = getWeeks(month).map((days, week) => ({
        ...month,
        key: `${key} ${week}`,
        days,
      }));
      return [{ ...month, key }, ...weeks];
    },
  );
}

import dayjs from 'dayjs';

import { Colours } from '@/components/shared/tokens';

import { CALENDAR_DATE_FORMAT, CALENDAR_DAY_BG } from './constants';

/** Dates are written "YYYY-MM-DD". */
export type CalendarSelection = { startDate: string; endDate?: string };

export type CalendarMode = 'period' | 'single-date';

export type DayMarking = {
  color: string;
  textColor?: string;
  selected: true;
  startingDay: boolean;
  endingDay: boolean;
};

export type MarkedDates = Record<string, DayMarking>;

const { Charcoal, White } = Colours.Greyscale;
const { CoreBlue } = Colours.Core;

/** Every day from start to end. Empty if the end is before the start. */
export function getDateRange({ startDate, endDate }: Partial<CalendarSelection>): string[] {
  if (!startDate) return [];
  const last = endDate ?? startDate;
  const days: string[] = [];
  for (let day = startDate; day <= last; day = getNextDay(day)) days.push(day);
  return days;
}

const getNextDay = (day: string) => dayjs(day).add(1, 'day').format(CALENDAR_DATE_FORMAT);

export function formatDateRange(days: readonly string[] = []): MarkedDates {
  return Object.fromEntries(
    days.map((day, index): [string, DayMarking] => {
      const startingDay = index === 0;
      const endingDay = index === days.length - 1;
      const isEnd = startingDay || endingDay;
      return [
        day,
        {
          color: isEnd ? CoreBlue : CALENDAR_DAY_BG,
          textColor: isEnd ? White : Charcoal,
          selected: true,
          startingDay,
          endingDay,
        },
      ];
    }),
  );
}

/** Marks a start date without an end. In a period its right side stays open for the end. */
export const markStart = (day: string, mode: CalendarMode): MarkedDates => ({
  [day]: {
    color: CoreBlue,
    selected: true,
    startingDay: true,
    endingDay: mode === 'single-date',
  },
});

/** A later day always becomes the end. For an earlier day, the old start becomes the end. */
export function selectDay(
  { startDate }: CalendarSelection,
  day: string,
  mode: CalendarMode,
): CalendarSelection {
  if (mode === 'single-date') return { startDate: day };
  return day < startDate ? { startDate: day, endDate: startDate } : { startDate, endDate: day };
}

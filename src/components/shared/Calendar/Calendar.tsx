/*
 * Connects the selection with the list of months. A pressed day goes from the list to
 * useSelection, whose marks come back to the list as markedDates. The list opens at the month of
 * the start date, which is today if none is given.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import type { ComponentType } from 'react';

import { CalendarDay } from './CalendarDay';
import type { CalendarDayProps } from './CalendarDay';
import { CalendarList } from './CalendarList';
import { CALENDAR_DATE_FORMAT, CALENDAR_HORIZON } from './constants';
import type { CalendarMonth } from './rows';
import type { CalendarMode, CalendarSelection } from './selection';
import { useSelection } from './useSelection';

export type CalendarProps = {
  mode?: CalendarMode;
  /** Dates are written "YYYY-MM-DD". */
  startDate?: string;
  endDate?: string;
  onChange?: (selection: CalendarSelection) => void;
  /** Called with all visible months, also when the calendar opens. */
  onMonthChange?: (months: CalendarMonth[]) => void;
  /**
   * Should be the same component on each render, as a new one makes all drawn weeks mount their
   * days again.
   */
  dayComponent?: ComponentType<CalendarDayProps>;
};

const getToday = () => dayjs().format(CALENDAR_DATE_FORMAT);

export function Calendar({
  mode = 'period',
  startDate = getToday(),
  endDate,
  onChange,
  onMonthChange,
  dayComponent = CalendarDay,
}: CalendarProps) {
  // Kept from the first render. A calendar left open past midnight would otherwise get a new first
  // day and rebuild its rows.
  const [today] = useState(getToday);
  const { markedDates, select } = useSelection({ mode, startDate, endDate }, onChange);
  return (
    <CalendarList
      minDate={today}
      monthCount={CALENDAR_HORIZON + 1}
      current={startDate}
      markedDates={markedDates}
      onDayPress={select}
      onVisibleMonthsChange={onMonthChange}
      dayComponent={dayComponent}
    />
  );
}

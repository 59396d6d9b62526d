import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import type { CalendarListProps, DateData } from 'react-native-calendars';
import CalendarList from 'react-native-calendars/src/calendar-list';

import { spaceTokens } from '@/components/shared/tokens';

import { CalendarDay } from './CalendarDay';
import { CALENDAR_DATE_FORMAT, CALENDAR_HORIZON, CALENDAR_THEME } from './constants';
import { MonthHeader, nameMonthsInMarketLanguage } from './MonthHeader';
import type { CalendarMode, CalendarSelection } from './selection';
import { useSelection } from './useSelection';

export type CalendarProps = {
  mode?: CalendarMode;
  /** Days are written "YYYY-MM-DD". */
  startDate?: string;
  endDate?: string;
  onChange?: (selection: CalendarSelection) => void;
  onMonthChange?: CalendarListProps['onVisibleMonthsChange'];
  dayComponent?: CalendarListProps['dayComponent'];
};

const getToday = () => dayjs().format(CALENDAR_DATE_FORMAT);

function toDateData(dateString: string): DateData {
  const day = dayjs(dateString);
  return {
    dateString,
    year: day.year(),
    month: day.month() + 1,
    day: day.date(),
    timestamp: day.valueOf(),
  };
}

export function Calendar({
  mode = 'period',
  startDate = getToday(),
  endDate,
  onChange,
  onMonthChange,
  dayComponent = CalendarDay,
}: CalendarProps) {
  useState(nameMonthsInMarketLanguage);
  const [firstShown] = useState(getToday);
  // The list reports the months that come into view later.
  const reportFirstMonth = useEffectEvent(() => onMonthChange?.([toDateData(firstShown)]));
  useEffect(() => reportFirstMonth(), []);
  const { markedDates, select } = useSelection({ mode, startDate, endDate }, onChange);
  return (
    <CalendarList
      testID="calendar"
      current={firstShown}
      pastScrollRange={0}
      futureScrollRange={CALENDAR_HORIZON}
      minDate={getToday()}
      firstDay={1}
      hideDayNames
      animateScroll={false}
      markingType="period"
      markedDates={markedDates}
      onDayPress={select}
      onVisibleMonthsChange={onMonthChange}
      dayComponent={dayComponent}
      customHeader={MonthHeader}
      theme={CALENDAR_THEME}
      calendarHeight={MONTH_HEIGHT}
      calendarStyle={month}
    />
  );
}

/** The list gives every month the same height; this one holds six weeks. */
const MONTH_HEIGHT = 320;

const month = { width: '100%', paddingHorizontal: spaceTokens.xxs } as const;

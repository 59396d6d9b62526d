/*
 * Samples of the calendar with a period, with only a start and with a single day.
 */
import dayjs from 'dayjs';
import { View } from 'react-native';

import type { Specimen, Specimens } from '@/components/shared/StatesPage/specimens';

import { Calendar } from './Calendar';
import type { CalendarProps } from './Calendar';
import { CALENDAR_DATE_FORMAT } from './constants';

/**
 * Counted from today, because the list starts with the current month and fixed dates would drop
 * out of it.
 */
const inDays = (count: number) => dayjs().add(count, 'day').format(CALENDAR_DATE_FORMAT);

const draw = (state: CalendarProps): Specimen => ({
  isWide: true,
  // The list scrolls within a limited height. With rows of 44, a height of 320 shows a little over
  // seven.
  Draw: () => (
    <View style={{ height: 320 }}>
      <Calendar {...state} />
    </View>
  ),
});

export const specimens: Specimens = {
  'a period': draw({ startDate: inDays(1), endDate: inDays(4) }),
  'a period without its end': draw({}),
  'a single day': draw({ mode: 'single-date', startDate: inDays(2) }),
};

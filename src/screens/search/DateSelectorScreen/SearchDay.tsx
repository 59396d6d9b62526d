import { createContext, useContext } from 'react';

import { CalendarDay } from '@/components/shared/Calendar';
import type { CalendarDayProps } from '@/components/shared/Calendar';
import { Colours } from '@/components/shared/tokens';

import type { AvailableDays } from './useAvailableDays';

/** Reaches the days without making the calendar anew at each answer. */
export const AvailableDaysContext = createContext<AvailableDays>('all');

const { Charcoal, SmokeGrey, White } = Colours.Greyscale;

/** A day of the calendar that can be pressed only when the route can be booked on it. */
export function SearchDay({ marking, ...day }: CalendarDayProps) {
  const availableDays = useContext(AvailableDaysContext);
  const isOpen =
    day.state !== 'disabled' && (availableDays === 'all' || availableDays.has(day.date));
  const isEnd = marking?.startingDay || marking?.endingDay;
  const textColor = isEnd ? White : isOpen ? Charcoal : SmokeGrey;
  return <CalendarDay {...day} marking={{ ...marking, textColor, disabled: !isOpen }} />;
}

import { createContext, useContext, useMemo } from 'react';

import { CalendarDay } from '@/components/shared/Calendar';
import type { CalendarDayProps } from '@/components/shared/Calendar';
import { Colours } from '@/components/shared/tokens';

import type { AvailableDays } from './useAvailableDays';

/** Passed by context, so that the calendar isn't rebuilt with every response. */
export const AvailableDaysContext = createContext<AvailableDays>('all');

const { Charcoal, SmokeGrey, White } = Colours.Greyscale;

/** A day that can only be pressed if the route can be booked on it. */
export function SearchDay({ marking, ...day }: CalendarDayProps) {
  const availableDays = useContext(AvailableDaysContext);
  const isOpen =
    day.state !== 'disabled' && (availableDays === 'all' || availableDays.has(day.date));
  // Stays the same object, so that an answer only redraws the days that it opens.
  const shownMarking = useMemo(() => {
    const isEnd = marking?.startingDay || marking?.endingDay;
    const textColor = isEnd ? White : isOpen ? Charcoal : SmokeGrey;
    return { ...marking, textColor, disabled: !isOpen };
  }, [marking, isOpen]);
  return <CalendarDay {...day} marking={shownMarking} />;
}

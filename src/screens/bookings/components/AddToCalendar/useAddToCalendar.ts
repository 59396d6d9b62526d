import { useState } from 'react';

import { addBookingToCalendar } from '@/data/bookings/calendar';
import { INBOUND, OUTBOUND } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import { getRemainingLegs, isRunning } from '@/data/bookings/rules';
import type { StoredBooking } from '@/data/bookings/state';
import { useDoubleTap } from '@/platform/useDoubleTap';

import type { CalendarSheetProps } from './CalendarSheet';

type CalendarAdding = {
  /** Undefined if there is nothing left to travel. */
  addToCalendar?: () => void;
  /** For the `CalendarSheet`, which asks for the direction if there are two. */
  calendarSheet: CalendarSheetProps;
};

/** Adds the remaining journey to the phone's calendar, one event per direction. */
export function useAddToCalendar(
  booking: StoredBooking | undefined,
  /** The market code. */
  locale: string,
): CalendarAdding {
  const [isVisible, setIsVisible] = useState(false);
  const isDoubleTap = useDoubleTap();

  const adding = (direction: JourneyDirection) => {
    const legs = getRemainingLegs(booking?.details?.[direction]).filter(isRunning);
    if (!booking?.details || legs.length === 0) return undefined;
    const { lastName, details } = booking;
    return () => {
      if (isDoubleTap(direction)) return;
      void addBookingToCalendar({
        activeLegs: { direction, legs },
        bookingRef: details.reference,
        lastName,
        locale,
      });
    };
  };
  const addOutbound = adding(OUTBOUND);
  const addInbound = adding(INBOUND);
  const askForDirection = () => setIsVisible(true);

  return {
    addToCalendar: addOutbound && addInbound ? askForDirection : (addInbound ?? addOutbound),
    calendarSheet: { isVisible, onClose: () => setIsVisible(false), addOutbound, addInbound },
  };
}

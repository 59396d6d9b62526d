import {
  canChangeSeat,
  getActiveLegs,
  hasABS,
  hasDisruptions,
  isAmsRotLeg,
  isBookingCancelled,
  isSubsetBooking,
  legsOf,
} from '@/data/bookings/rules';

import type { LoadedBooking } from './loadedBooking';

type Circumstances = {
  /** Depends on the list that the booking was opened from, not on dates. */
  isPast: boolean;
  /** There are tickets as soon as one passenger has complete information. */
  isAnyoneReady: boolean;
};

/** The sections of the booking details that aren't always shown. */
export function getShownSections(
  booking: LoadedBooking,
  { isPast, isAnyoneReady }: Circumstances,
  now = new Date(),
) {
  const { details } = booking;
  const activeLegs = getActiveLegs(booking, now)?.legs;
  const isCancelled = isBookingCancelled(details);
  const isDisrupted = hasDisruptions(details);
  const isSubset = isSubsetBooking(booking);
  const hasTickets = Boolean(details.tickets?.length);

  return {
    passengerInformation: !isDisrupted,
    subsetNotice: isSubset,
    download: !hasTickets && !isCancelled && !isDisrupted && isAnyoneReady,
    almostReady: !isPast && !isSubset,
    seats: !isSubset && canChangeSeat(activeLegs, now),
    travelInformation: isAmsRotLeg(activeLegs),
    disruptions: isDisrupted && !isPast,
    ticketCards: hasTickets,
    journey: !isSubset,
    freeTransfer: hasABS(legsOf(details)),
    calendar: !isCancelled && !isPast && !isSubset,
  };
}

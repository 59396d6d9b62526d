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
  /** By the list that the booking was opened from: dates play no part. */
  isPast: boolean;
  /** Tickets exist as soon as the first passenger has given all that is asked. */
  isAnyoneReady: boolean;
};

/** What the details of a booking are made of, apart from what always shows. */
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

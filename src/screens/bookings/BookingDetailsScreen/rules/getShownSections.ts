import {
  canChangeSeat,
  getActiveLegsExcludingCancelled,
  getRemainingLegs,
  hasABS,
  hasDisruptions,
  isAmsRotLeg,
  isBookingCancelled,
  isRunning,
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
  const active = getActiveLegsExcludingCancelled(booking, now);
  const running = legsOf(details).filter(isRunning);
  const isCancelled = isBookingCancelled(details);
  const isDisrupted = hasDisruptions(details);
  const isSubset = isSubsetBooking(booking);
  const hasTickets = Boolean(details.tickets?.length);
  // On separate trains, a passenger whose train has changed may be the only one without a ticket.
  const isSomeoneWithoutCard = !hasTickets || (isSubset && booking.isOutdated === true);

  return {
    // Nobody has a ticket before that.
    passengerInformation: !isDisrupted || !isAnyoneReady,
    subsetNotice: isSubset,
    download: isSomeoneWithoutCard && running.length > 0 && isAnyoneReady,
    almostReady: !isPast && !isSubset,
    // The cancelled ones count too: beside a disrupted train no seat can be changed.
    seats:
      !isSubset && canChangeSeat(active && getRemainingLegs(details[active.direction], now), now),
    travelInformation: isAmsRotLeg(active?.legs),
    disruptions: isDisrupted && !isPast,
    ticketCards: hasTickets,
    journey: !isSubset,
    freeTransfer: hasABS(legsOf(details)),
    calendar: !isCancelled && !isPast && !isSubset,
  };
}

import { BookingStatus } from '@/data/schema/gateway.generated';

import type { Booking, Leg, StoredBooking } from '../state';
import { isCRTrain, isDisruptedLeg } from './trains';

type Details = Booking | null | undefined;

/** Outbound legs, then inbound ones. */
export const legsOf = (details: Details): Leg[] => [
  ...(details?.outbound ?? []),
  ...(details?.inbound ?? []),
];

export const hasLegs = (details: Details) => legsOf(details).length > 0;

export const isReturn = (details: Details) =>
  Boolean(details?.outbound?.length && details.inbound?.length);

/**
 * A direction without legs counts as cancelled, so only the outbound legs of a one-way booking
 * matter.
 */
export const isBookingCancelled = (details: Details) =>
  Boolean(details) && legsOf(details).every(leg => leg.cancelled);

export const hasDisruptions = (details: Details) => legsOf(details).some(isDisruptedLeg);

export const isCRBooking = (details: Details) =>
  Boolean(details) && legsOf(details).every(isCRTrain);

/**
 * Whether all tickets match the booking as it is now. If not, some may still be valid, and the
 * others have to be downloaded. An empty list counts: there are bookings without mobile tickets.
 */
export const hasCurrentTickets = ({
  details,
  isOutdated,
}: Pick<StoredBooking, 'details' | 'isOutdated'>) => Boolean(details?.tickets) && !isOutdated;

/** "YYYY-MM-DD", which can be sorted as text. */
export const getLastTravelDate = (details: Details) =>
  legsOf(details)
    .flatMap(leg => leg.timing?.departureDate ?? [])
    .sort()
    .at(-1);

/** A confirmed booking whose passengers no longer all travel together. */
export function isSubsetBooking(entry: { details?: Details } | null | undefined): boolean {
  const details = entry?.details;
  // Records stored by earlier versions may not have this field.
  if (details?.isHomogeneous === undefined) return false;
  return details.status === BookingStatus.CONFIRMED && details.isHomogeneous !== true;
}

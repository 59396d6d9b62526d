import { BookingStatus } from '@/data/schema/gateway.generated';

import type { Booking, Leg } from '../state';
import { isCRTrain, isDisruptedLeg } from './trains';

type Details = Booking | null | undefined;

/** Outbound, then inbound. */
export const legsOf = (details: Details): Leg[] => [
  ...(details?.outbound ?? []),
  ...(details?.inbound ?? []),
];

export const hasLegs = (details: Details) => legsOf(details).length > 0;

export const isReturn = (details: Details) =>
  Boolean(details?.outbound?.length && details.inbound?.length);

/** A direction without legs counts as cancelled, so a one-way booking needs its outbound legs only. */
export const isBookingCancelled = (details: Details) =>
  Boolean(details) && legsOf(details).every(leg => leg.cancelled);

export const hasDisruptions = (details: Details) => legsOf(details).some(isDisruptedLeg);

export const isCRBooking = (details: Details) =>
  Boolean(details) && legsOf(details).every(isCRTrain);

/** "YYYY-MM-DD", which sorts as text. */
export const getLastTravelDate = (details: Details) =>
  legsOf(details)
    .flatMap(leg => leg.timing?.departureDate ?? [])
    .sort()
    .at(-1);

/** A confirmed booking whose passengers no longer all travel together. */
export function isSubsetBooking(entry: { details?: Details } | null | undefined): boolean {
  const details = entry?.details;
  // Records stored by an earlier version may lack the field.
  if (details?.isHomogeneous === undefined) return false;
  return details.status === BookingStatus.CONFIRMED && details.isHomogeneous !== true;
}

/*
 * Reads the journey out of a booking for the live status and the station notice. Incomplete
 * bookings are expected: missing parts lead to null, undefined or false instead of an error.
 */
import { PRE_TRAVEL } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import type { bookingDetailsType } from '@/data/bookings/legacyShapes';

export type TravelState = { code?: string; direction?: JourneyDirection };

type WithPassengers = Pick<bookingDetailsType, 'passengers'>;
type WithStationInfo = {
  disruptions?: { additionalStationInfo?: Partial<Record<JourneyDirection, unknown>> };
};

export const shouldShowStationInfoNotification = (
  booking?: WithStationInfo,
  { code, direction }: TravelState = {},
): boolean =>
  code === PRE_TRAVEL &&
  direction !== undefined &&
  Boolean(booking?.disruptions?.additionalStationInfo?.[direction]);

/** A return journey's destination is where the way back begins. */
export function getOriginDestination(booking?: WithPassengers) {
  // The first passenger stands for the whole booking.
  const passenger = booking?.passengers?.[0];
  if (!passenger) return null;
  // With changes on the way, the first leg gives the origin and the last one the destination:
  // London to Brussels to Cologne gives London and Cologne.
  const { outbound, inbound } = passenger;
  return {
    origin: outbound?.legs?.[0]?.info?.origin,
    destination: inbound
      ? inbound.legs?.[0]?.info?.origin
      : outbound?.legs?.at(-1)?.info?.destination,
  };
}

/**
 * Null without a direction, or when the first passenger has no journey in it.
 */
export function getDirectionLegs(booking?: WithPassengers, direction?: JourneyDirection) {
  const record = direction && booking?.passengers?.[0]?.[direction];
  return record ? { direction, legs: record.legs } : null;
}

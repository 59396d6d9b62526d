import { legsOf } from '@/data/bookings/rules';
import type { Booking, Leg } from '@/data/bookings/state';

/** Passengers who have checked in take this train, whatever happened to it before. */
const isDisrupted = (leg: Leg) =>
  leg.products?.some(
    ({ isCheckedIn, exchangeOverrideReason }) => !isCheckedIn && exchangeOverrideReason,
  ) ?? false;

export const getDisruptedLegs = (details: Booking | null | undefined): Leg[] =>
  legsOf(details).filter(isDisrupted);

/** One product's reason is enough for the whole train. */
export const getDisruptionReason = (leg: Leg): string =>
  leg.products?.find(({ exchangeOverrideReason }) => exchangeOverrideReason)
    ?.exchangeOverrideReason ?? '';

import { legsOf } from '@/data/bookings/rules';
import type { Booking, Leg } from '@/data/bookings/state';

/** Whoever has checked in travels on this train, whatever had happened to it. */
const isDisrupted = (leg: Leg) =>
  leg.products?.some(
    ({ isCheckedIn, exchangeOverrideReason }) => !isCheckedIn && exchangeOverrideReason,
  ) ?? false;

export const getDisruptedLegs = (details: Booking | null | undefined): Leg[] =>
  legsOf(details).filter(isDisrupted);

/** One reason speaks for the whole train. */
export const getDisruptionReason = (leg: Leg): string =>
  leg.products?.find(({ exchangeOverrideReason }) => exchangeOverrideReason)
    ?.exchangeOverrideReason ?? '';

import type { ProfileSubscription } from '@/data/customer/state';
import { ProfileSubscriptionStatus } from '@/data/schema/customerIdentity.generated';

/** The passengers of a search. The two flags aren't passengers but options of the search. */
export type PassengerCounts = {
  adult: number;
  youth: number;
  child: number;
  senior: number;
  infant: number;
  companion: number;
  wheelChair: boolean;
  /** Reset to 0 together with the counts. */
  premiumPass?: boolean | 0;
};

export const BOOKING_MAGNET_DEFAULT_PASSENGERS: PassengerCounts = {
  adult: 1,
  child: 0,
  companion: 0,
  infant: 0,
  senior: 0,
  wheelChair: false,
  youth: 0,
};

const USABLE: readonly (string | null)[] = [
  ProfileSubscriptionStatus.ACTIVE,
  ProfileSubscriptionStatus.NOT_STARTED,
];

/** Whether one of the customer's travel passes can pay for a journey. */
export const hasSubscription = (
  subscriptions?: readonly Pick<ProfileSubscription, 'status'>[] | null,
): boolean => subscriptions?.some(({ status }) => USABLE.includes(status)) ?? false;

/** Passengers who can travel without an adult. Each of them can take one infant. */
export const getIndependentPassengersCount = ({ adult, youth, senior }: PassengerCounts): number =>
  adult + youth + senior;

/** A pass only pays for its owner. */
export const isInvalidPassCombination = (passengers: PassengerCounts): boolean =>
  Boolean(passengers.premiumPass) && getIndependentPassengersCount(passengers) > 1;

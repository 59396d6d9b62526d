import type { ProfileSubscription } from '@/data/customer/state';
import { ProfileSubscriptionStatus } from '@/data/schema/customerIdentity.generated';

/** Who travels. The two flags aren't passengers: they say how the search is made. */
export type PassengerCounts = {
  adult: number;
  youth: number;
  child: number;
  senior: number;
  infant: number;
  companion: number;
  wheelChair: boolean;
  premiumPass?: boolean;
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

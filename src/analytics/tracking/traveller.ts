/*
 * Turns the stored customer, session and notification settings into fields of a view. The
 * customer's fields build up in layers: a guest's values, then those of a signed-in customer, then
 * those of a member, each spread over the previous one. So every kind of traveller has the same
 * set of keys.
 */
import type { AppInfoState } from '@/core/store/slices/app/state';
import type { Customer } from '@/data/customer/state';

/**
 * The defaults replace undefined only; null would be written out as "null".
 */
export const describeNotifications = (journeyAlerts = false, offers = false) =>
  `journey_alerts:${journeyAlerts}|offers_and_deals:${offers}`;

/** The session id starts with the installation's id at the analytics service. */
export const getUserId = (app?: Pick<AppInfoState, 'appInstanceIdAndSessionId'>) =>
  app?.appInstanceIdAndSessionId?.split('-')[0] ?? '';

const guest = {
  customer_is_admin: null,
  businessID: null,
  membershipID: '',
  loyaltyTier: '',
  membershipDetails: '',
  pointsToSpend: null,
  pointsToUpgrade: null,
};

export const describePoints = (toSpend: number, toUpgrade: number | null) =>
  `Points: ${toSpend}; Points to upgrade: ${toUpgrade ?? 'N/A'}`;

/** Reports tell guests, customers and members apart by which fields are null, empty or "none". */
export function describeCustomer(account: Customer | null) {
  if (!account) return guest;

  const { roles, businessProfile, loyalty } = account.profile ?? {};
  const customer = {
    ...guest,
    customer_is_admin: roles?.some(({ name }) => name === 'BUSINESS_ADMIN') ?? false,
    businessID: businessProfile?.businessId || null,
    loyaltyTier: 'none',
  };
  // An empty membership number also means no member, so the tier stays "none".
  if (!loyalty?.membershipNumber) return customer;

  const pointsToSpend = loyalty.rewardPoints ?? 0;
  // Both 0 and a missing value become null: at the top tier nothing is left to reach.
  const pointsToUpgrade = loyalty.tier?.pointsToNextTier || null;
  return {
    ...customer,
    membershipID: loyalty.membershipNumber,
    loyaltyTier: loyalty.tier?.name ?? '',
    membershipDetails: describePoints(pointsToSpend, pointsToUpgrade),
    pointsToSpend,
    pointsToUpgrade,
  };
}

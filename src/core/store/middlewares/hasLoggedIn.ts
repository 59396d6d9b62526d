/*
 * Sends the membership of a retrieved profile to analytics, then passes the action on. The number
 * is the condition for reporting at all, and the details go out as a second event.
 */
import { createAction } from '@reduxjs/toolkit';
import type { Middleware } from '@reduxjs/toolkit';

import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';

import { ACTION } from '../vocabulary';

type Membership = {
  membershipNumber?: string;
  points?: { tierPoints?: number; redeemablePoints?: number };
  tier?: { tierCode?: string };
};

const profileRetrieved = createAction<{ membership?: Membership } | undefined>(
  ACTION.RETRIEVE_PROFILE_SUCCESS,
);

/**
 * Undefined and {} both count as nothing, since neither has a key.
 */
const holdsSomething = <Values extends object>(values: Values | undefined): values is Values =>
  Object.keys(values ?? {}).length > 0;

function reportMembership({ membershipNumber, points, tier }: Membership): void {
  if (!membershipNumber) return;

  // Not awaited, so analytics can't hold up the action.
  void sendDataLayer({ event: ANALYTICS_EVENT.MEMBERSHIP_NUMBER, membershipNumber });
  if (holdsSomething(points) && holdsSomething(tier)) {
    void sendDataLayer({
      event: ANALYTICS_EVENT.MEMBERSHIP_DETAILS,
      tierPoints: points.tierPoints,
      redeemablePoints: points.redeemablePoints,
      tierCode: tier.tierCode,
    });
  }
}

export const hasLoggedInMiddleware: Middleware = () => next => action => {
  // A profile without a membership becomes {}, which ends at the check for a number.
  if (profileRetrieved.match(action)) reportMembership(action.payload?.membership ?? {});
  return next(action);
};

/*
 * Shows subscription cards in various states, with dates computed from the current time so that
 * the samples do not age.
 */
import { useState } from 'react';

import { ProfileSubscriptionStatus } from '@/data/schema/customerIdentity.generated';
import { SubscriptionCard } from '@/screens/account/subscriptions/SubscriptionCard';

/**
 * 24 × 60 × 60 × 1000 milliseconds.
 */
const DAY_MS = 86_400_000;
const { ACTIVE, EXPIRED, NOT_STARTED, PENDING_PAYMENT } = ProfileSubscriptionStatus;

/** Start and end are in days from now. */
const passes = [
  { months: 12, type: 'Frequent', status: NOT_STARTED, start: 186, end: 558 },
  { months: 12, type: 'Frequent', status: ACTIVE, start: -186, end: 186 },
  { months: 6, type: 'Frequent', status: ACTIVE, start: -170.5, end: 15.5 },
  { months: 6, type: 'Frequent', status: EXPIRED, start: -279, end: -93 },
  { months: 6, type: 'Frequent', status: PENDING_PAYMENT, start: -279, end: -93 },
  { months: 6, type: 'Premium', status: ACTIVE, start: -93, end: 93 },
] as const;

export function RebrandSubscriptionCard() {
  // The initialiser runs once per mount, so a later render keeps the same dates.
  const [now] = useState(() => Date.now());
  // The start belongs in the key because two Frequent passes are ACTIVE and differ only there:
  // -186 and -170.5.
  return passes.map(({ months, type, status, start, end }) => (
    <SubscriptionCard
      key={`${type} ${status} ${start}`}
      durationInMonths={months}
      subscriptionType={type}
      status={status}
      startDate={now + start * DAY_MS}
      endDate={now + end * DAY_MS}
    />
  ));
}

import { ProfileSubscriptionStatus } from '@/data/schema/customerIdentity.generated';

import { hasSubscription } from './passengers';

const { ACTIVE, NOT_STARTED, EXPIRED } = ProfileSubscriptionStatus;

test.each([
  [[EXPIRED, ACTIVE], true],
  [[NOT_STARTED], true],
  [[EXPIRED, null], false],
  [[], false],
  [undefined, false],
])('passes that are %j can be used to pay for a journey: %s', (states, canPay) => {
  expect(hasSubscription(states?.map(status => ({ status })))).toBe(canPay);
});

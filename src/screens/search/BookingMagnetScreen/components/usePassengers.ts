import { useState } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import {
  BOOKING_MAGNET_DEFAULT_PASSENGERS,
  hasSubscription,
} from '@/screens/search/rules/passengers';
import type { PassengerCounts } from '@/screens/search/rules/passengers';

/** The party of the search. Its pass comes and goes with the customer who owns it. */
export function usePassengers() {
  const customerId = useAppSelector(state => state.user.account?.profile?.customerId);
  const hasPass = useAppSelector(state =>
    hasSubscription(state.user.account?.profile?.subscriptions),
  );
  const [passengers, setPassengers] = useState<PassengerCounts>({
    ...BOOKING_MAGNET_DEFAULT_PASSENGERS,
    premiumPass: hasPass,
  });

  const [known, setKnown] = useState({ customerId, hasPass });
  if (known.customerId !== customerId || known.hasPass !== hasPass) {
    setKnown({ customerId, hasPass });
    // A wheelchair booking can't be paid with a pass.
    setPassengers({ ...passengers, premiumPass: hasPass && !passengers.wheelChair });
  }

  return [passengers, setPassengers] as const;
}

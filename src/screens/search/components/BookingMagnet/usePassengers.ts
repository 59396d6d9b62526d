import { useState } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import {
  BOOKING_MAGNET_DEFAULT_PASSENGERS,
  hasSubscription,
} from '@/screens/search/rules/passengers';
import type { PassengerCounts } from '@/screens/search/rules/passengers';

/** The passengers of the search. The pass is only available while its owner is signed in. */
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
    // A booking with a wheelchair can't be paid for with a pass.
    setPassengers({ ...passengers, premiumPass: hasPass && !passengers.wheelChair });
  }

  return [passengers, setPassengers] as const;
}

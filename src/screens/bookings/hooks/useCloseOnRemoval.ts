import { useEffect, useState } from 'react';

import { useNavigation } from '@/core/navigation/useNavigation';

/**
 * Closes the screen if its booking is removed while it is open, such as on another tab. Returns
 * whether it is closing.
 */
export function useCloseOnRemoval(booking: object | undefined): boolean {
  const { pop } = useNavigation();
  const [wasThere, setWasThere] = useState(false);
  if (booking && !wasThere) setWasThere(true);

  const isRemoved = wasThere && !booking;
  useEffect(() => {
    if (isRemoved) void pop();
  }, [isRemoved, pop]);
  return isRemoved;
}

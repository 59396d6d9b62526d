import { useEffect, useRef } from 'react';

import { useNavigation } from '@/core/navigation/useNavigation';

/** Asks whether the traveller still sees a sheet, once the answer for it has arrived. */
export function useIsSheetOpen(isVisible: boolean): () => boolean {
  const { isOpen } = useNavigation();
  const isShown = useRef(isVisible);
  useEffect(() => {
    isShown.current = isVisible;
  }, [isVisible]);
  return () => isShown.current && isOpen();
}

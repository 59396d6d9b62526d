import { useEffect, useRef } from 'react';
import type { RefObject } from 'react';

import { useIsCovered } from '@/core/navigation/visibility';

/** What a sheet must be able to do. */
export type SheetHandle = { show: () => void; hide: () => void; isOpen: () => boolean };

/**
 * Opens and closes a sheet according to `isVisible`, and reports each closing once. A notification
 * can open another screen meanwhile. Then the sheet waits until the traveller is back.
 */
export function useSheet(
  sheet: RefObject<SheetHandle | null>,
  isVisible: boolean,
  onClose?: () => void,
) {
  const isCovered = useIsCovered();
  const isWaiting = useRef(false);
  const isReported = useRef(false);

  useEffect(() => {
    const hasWaited = isWaiting.current;
    isWaiting.current = isVisible && isCovered;
    if (isVisible && !isCovered) sheet.current?.show();
    // Calling `hide` on a closed sheet reports a closing. Only a waiting one still has to.
    else if (sheet.current?.isOpen() || (hasWaited && !isVisible)) sheet.current?.hide();
  }, [sheet, isVisible, isCovered]);

  return {
    askToClose: () => {
      // The button can still be tapped while the sheet is closing.
      if (!isVisible) return;
      isReported.current = true;
      onClose?.();
    },
    handleClosed: () => {
      if (isWaiting.current) return;
      // The close button has already reported the closing if the parent then closed the sheet.
      const isCrossPressed = isReported.current && !isVisible;
      isReported.current = false;
      if (!isCrossPressed) onClose?.();
    },
  };
}

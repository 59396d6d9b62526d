import { useEffect, useRef, type RefObject } from 'react';
import type { ActionSheetRef } from 'react-native-actions-sheet';

/** Opens and closes a sheet by `isVisible`, and reports each closing once. */
export function useSheet(
  sheet: RefObject<ActionSheetRef | null>,
  isVisible: boolean,
  onClose?: () => void,
) {
  const isReported = useRef(false);

  useEffect(() => {
    if (isVisible) sheet.current?.show();
    // A sheet that isn't open would report a closing all the same.
    else if (sheet.current?.isOpen()) sheet.current.hide();
  }, [sheet, isVisible]);

  return {
    askToClose: () => {
      // It can still be tapped while the sheet goes.
      if (!isVisible) return;
      isReported.current = true;
      onClose?.();
    },
    handleClosed: () => {
      // Only a sheet that its owner has turned off can have gone because of the cross.
      const isCrossPressed = isReported.current && !isVisible;
      isReported.current = false;
      if (!isCrossPressed) onClose?.();
    },
  };
}

import { useEffect, useRef, type RefObject } from 'react';

/** What a sheet must be able to do. */
export type SheetHandle = { show: () => void; hide: () => void; isOpen: () => boolean };

/** Opens and closes a sheet according to `isVisible`, and reports each closing once. */
export function useSheet(
  sheet: RefObject<SheetHandle | null>,
  isVisible: boolean,
  onClose?: () => void,
) {
  const isReported = useRef(false);

  useEffect(() => {
    if (isVisible) sheet.current?.show();
    // Calling `hide` on a closed sheet would report a closing.
    else if (sheet.current?.isOpen()) sheet.current.hide();
  }, [sheet, isVisible]);

  return {
    askToClose: () => {
      // The button can still be tapped while the sheet is closing.
      if (!isVisible) return;
      isReported.current = true;
      onClose?.();
    },
    handleClosed: () => {
      // The close button has already reported the closing if the parent then closed the sheet.
      const isCrossPressed = isReported.current && !isVisible;
      isReported.current = false;
      if (!isCrossPressed) onClose?.();
    },
  };
}

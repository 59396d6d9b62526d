import { useState } from 'react';

/**
 * For sheets with a close button in their content. The button starts the closing, and the sheet
 * reports it once, as after a gesture.
 */
export function useWayOut(isShown: boolean, onClose: () => void) {
  const [isLeaving, setIsLeaving] = useState(false);
  // A sheet that is closed already reports nothing.
  if (isLeaving && !isShown) setIsLeaving(false);
  return {
    sheet: {
      isVisible: isShown && !isLeaving,
      onClose: () => {
        setIsLeaving(false);
        onClose();
      },
    },
    leave: () => setIsLeaving(true),
  };
}

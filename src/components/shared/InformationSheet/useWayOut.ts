import { useState } from 'react';

/**
 * For a sheet that has a button to close it. The button only sends the sheet away, which then reports
 * its closing once, as after a gesture.
 */
export function useWayOut(isShown: boolean, onClose: () => void) {
  const [isLeaving, setIsLeaving] = useState(false);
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

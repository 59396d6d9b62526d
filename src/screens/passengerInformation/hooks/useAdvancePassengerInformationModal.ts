import { useEffect } from 'react';

import { dismissModal, listenTo } from '@/core/navigation/navigator';

/** Closes the sheet when the dismiss button is pressed, also above a page that opened in it. */
export function useAdvancePassengerInformationModal(): void {
  useEffect(
    () =>
      listenTo('navigationButtonPressed', ({ buttonId, componentId }) => {
        if (buttonId === 'dismiss') void dismissModal(componentId);
      }),
    [],
  );
}

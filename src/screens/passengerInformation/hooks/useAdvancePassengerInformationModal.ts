import { useContext, useEffect } from 'react';

import { dismissModal, listenTo } from '@/core/navigation/navigator';
import { NavigationContext } from '@/core/navigation/useNavigation';

/** Closes the sheet when the dismiss button above this screen is pressed. */
export function useAdvancePassengerInformationModal(): void {
  const componentId = useContext(NavigationContext);
  useEffect(
    () =>
      listenTo('navigationButtonPressed', pressed => {
        // The sheet's other screen listens for its own button.
        if (pressed.componentId !== componentId || pressed.buttonId !== 'dismiss') return;
        void dismissModal(componentId);
      }),
    [componentId],
  );
}

import { useContext, useEffect, useRef } from 'react';

import { listenTo } from '@/core/navigation/navigator';
import { NavigationContext } from '@/core/navigation/useNavigation';

/** Calls back when a button that the screen has added to its top bar is pressed. */
export const useTopBarPress = (press: (buttonId: string) => void) => {
  const componentId = useContext(NavigationContext);
  const latest = useRef(press);
  useEffect(() => {
    latest.current = press;
  });
  useEffect(
    () =>
      listenTo('navigationButtonPressed', event => {
        if (event.componentId === componentId) latest.current(event.buttonId);
      }),
    [componentId],
  );
};

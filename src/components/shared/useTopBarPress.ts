import { useContext, useEffect, useRef } from 'react';

import { listenTo } from '@/core/navigation/navigator';
import { NavigationContext } from '@/core/navigation/useNavigation';

/** Hears of presses on the buttons that the screen itself has put into its top bar. */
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

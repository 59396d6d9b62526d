import { useContext, useEffect, useRef, useState } from 'react';

import { listenTo } from './events';
import type { ScreenShown } from './events';
import { isCovered, isVisible } from './navigator';
import { NavigationContext } from './useNavigation';

const useOwnEvent = (name: 'didAppear' | 'didDisappear', tell: (event: ScreenShown) => void) => {
  const componentId = useContext(NavigationContext);
  const latest = useRef(tell);
  useEffect(() => {
    latest.current = tell;
  });
  useEffect(
    () => listenTo(name, event => event.componentId === componentId && latest.current(event)),
    [name, componentId],
  );
};

/** Called when the screen first shows, and each time the traveller returns to it. */
export const useDidAppear = (tell: (event: ScreenShown) => void) => useOwnEvent('didAppear', tell);

export const useDidDisappear = (tell: (event: ScreenShown) => void) =>
  useOwnEvent('didDisappear', tell);

/** Whether the screen is visible, not covered by another screen, tab or modal. */
export const useIsVisible = (): boolean => {
  const componentId = useContext(NavigationContext);
  const [isShown, setIsShown] = useState(() => isVisible(componentId));
  useDidAppear(() => setIsShown(true));
  useDidDisappear(() => setIsShown(false));
  return isShown;
};

/** Whether another screen, tab or modal covers the screen that the component is on. */
export const useIsCovered = (): boolean => {
  const componentId = useContext(NavigationContext);
  const [isBelow, setIsBelow] = useState(() => isCovered(componentId));
  useDidDisappear(() => setIsBelow(true));
  useDidAppear(() => setIsBelow(false));
  return isBelow;
};

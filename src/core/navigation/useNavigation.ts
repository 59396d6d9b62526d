import { createContext, useContext, useMemo } from 'react';

import { dismissModal, mergeOptions, pop, popToRoot, push } from './navigator';
import type { Screen, ScreenOptions } from './navigator';

/** Holds the id of the screen that a component is drawn in. */
export const NavigationContext = createContext('');

/** The calls of the navigator for the screen that asks. */
export const useNavigation = () => {
  const componentId = useContext(NavigationContext);
  return useMemo(
    () => ({
      push: (screen: Screen) => push(componentId, screen),
      pop: () => pop(componentId),
      popToRoot: () => popToRoot(componentId),
      dismissModal: () => dismissModal(componentId),
      mergeOptions: (options: ScreenOptions) => mergeOptions(componentId, options),
    }),
    [componentId],
  );
};

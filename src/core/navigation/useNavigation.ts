import { createContext, useContext, useMemo } from 'react';

import { dismissModal, isOpen, mergeOptions, pop, popToRoot, push, pushOnce } from './navigator';
import type { Screen, ScreenOptions } from './navigator';

/** The id of the screen that a component is rendered in. */
export const NavigationContext = createContext('');

/** The navigator's functions, bound to the screen that the component is rendered in. */
export const useNavigation = () => {
  const componentId = useContext(NavigationContext);
  return useMemo(
    () => ({
      push: (screen: Screen) => pushOnce(componentId, screen),
      /** Tells how a request has ended, even if another screen was opened above this one meanwhile. */
      pushOutcome: (screen: Screen) => push(componentId, screen),
      pop: () => pop(componentId),
      popToRoot: () => popToRoot(componentId),
      dismissModal: () => dismissModal(componentId),
      isOpen: () => isOpen(componentId),
      mergeOptions: (options: ScreenOptions) => mergeOptions(componentId, options),
    }),
    [componentId],
  );
};

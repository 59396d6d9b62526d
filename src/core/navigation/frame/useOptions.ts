import { useSyncExternalStore } from 'react';

import { watchOptions } from '../openScreens';
import type { OpenScreen } from '../openScreens';

/** The options of an open screen, also when they are merged later. */
export const useOptions = (screen: OpenScreen) =>
  useSyncExternalStore(watchOptions, () => screen.options);

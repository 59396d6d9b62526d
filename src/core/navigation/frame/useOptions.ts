import { useSyncExternalStore } from 'react';

import { watchOptions } from '../openScreens';
import type { OpenScreen } from '../openScreens';

/** The options of an open screen, kept current when they change. */
export const useOptions = (screen: OpenScreen) =>
  useSyncExternalStore(watchOptions, () => screen.options);

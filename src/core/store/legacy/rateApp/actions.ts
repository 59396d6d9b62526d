/*
 * Builds the complete next state as payload; being asked is true whatever the answer was.
 */
import { createAction } from '@reduxjs/toolkit';

import { ACTION } from '../../vocabulary';

export const didRateApp = createAction(
  ACTION.RATE_APP,
  (hasRatedApp: boolean, lastAskedToRateApp: unknown) => ({
    payload: { hasRatedApp, hasBeenAskedToRateApp: true, lastAskedToRateApp },
  }),
);

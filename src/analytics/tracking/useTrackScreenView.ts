import { useCallback } from 'react';

import { useDidAppear } from '@/core/navigation/visibility';
import { getState } from '@/core/store/access';

import { tealiumTrackView } from './messages';
import { createViewParams } from './screenView';

/** Reads the store when the view is sent: a screen that listened would redraw at every change. */
const trackScreenView = (screen_name: string) =>
  tealiumTrackView(createViewParams(screen_name, getState()));

/** Sends the view at the first display, and each time the screen is uncovered. */
export const useTrackScreenView = (screen_name: string) =>
  useDidAppear(() => trackScreenView(screen_name));

/** For a screen that knows itself when it counts as seen. */
export const useLazyTrackScreenView = (screen_name: string) =>
  useCallback(() => trackScreenView(screen_name), [screen_name]);

import { useCallback } from 'react';

import { useDidAppear } from '@/core/navigation/visibility';
import { getState } from '@/core/store/access';

import { tealiumTrackView } from './messages';
import { createViewParams } from './screenView';

/**
 * Reads the store only when a view is sent. With a selector the screen would redraw on every
 * change.
 */
const trackScreenView = (screen_name: string) =>
  tealiumTrackView(createViewParams(screen_name, getState()));

/** Sends a view each time the screen appears. */
export const useTrackScreenView = (screen_name: string) =>
  useDidAppear(() => trackScreenView(screen_name));

/** For screens that decide themselves when to send a view. */
export const useLazyTrackScreenView = (screen_name: string) =>
  useCallback(() => trackScreenView(screen_name), [screen_name]);

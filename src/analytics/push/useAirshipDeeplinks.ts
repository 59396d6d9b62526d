import { useEffect } from 'react';

import { listenTo } from '@/core/navigation/navigator';
import { push } from '@/platform/push';

import { followPushLink } from './deepLinks';

/** A link can open the home screen a second time, but each press must open only one screen. */
let isListening = false;

/** For the home screen, which is always mounted: opens the screen of a pressed notification. */
export function useAirshipDeeplinks(componentId: string): void {
  useEffect(() => {
    if (isListening) return undefined;
    isListening = true;
    let lastShownId = componentId;
    const stopFollowing = listenTo('didAppear', shown => {
      lastShownId = shown.componentId;
    });
    const stopListening = push.onDeepLink(link => followPushLink(link, lastShownId));
    return () => {
      isListening = false;
      stopFollowing();
      stopListening();
    };
  }, [componentId]);
}

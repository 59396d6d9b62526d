import { useEffect } from 'react';

import { listenTo } from '@/core/navigation/navigator';
import { push } from '@/platform/push';

import { followPushLink } from './deepLinks';

/** For the home screen, which is always mounted: opens the screen of a pressed notification. */
export function useAirshipDeeplinks(componentId: string): void {
  useEffect(() => {
    let lastShownId = componentId;
    const stopFollowing = listenTo('didAppear', shown => {
      lastShownId = shown.componentId;
    });
    const stopListening = push.onDeepLink(link => followPushLink(link, lastShownId));
    return () => {
      stopFollowing();
      stopListening();
    };
  }, [componentId]);
}

import { useEffect, useEffectEvent } from 'react';

import { listenTo } from '@/core/navigation/navigator';
import { push } from '@/platform/push';

import { followPushLink } from './deepLinks';

/**
 * For the home screen, which is always mounted: opens the screen of a pressed notification.
 * `onPress` is called too, since the notification may be about the next trip.
 */
export function useAirshipDeeplinks(componentId: string, onPress: () => void): void {
  const tellPressed = useEffectEvent(onPress);
  useEffect(() => {
    let lastShownId = componentId;
    const stopFollowing = listenTo('didAppear', shown => {
      lastShownId = shown.componentId;
    });
    const stopListening = push.onDeepLink(link => {
      followPushLink(link, lastShownId);
      tellPressed();
    });
    return () => {
      stopFollowing();
      stopListening();
    };
  }, [componentId]);
}

import { useEffect } from 'react';

import { listenTo } from '@/core/navigation/navigator';
import { push } from '@/platform/push';

import { followPushLink } from './deepLinks';

/** A notification can open the home screen once more, and every link must open one screen only. */
let isListening = false;

/** For the home screen, which lives as long as the tabs: a pressed notification opens its screen. */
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

import { useEffect, useState } from 'react';
import { BackHandler } from 'react-native';

import { isAndroid } from '@/config/device';
import { useDidAppear, useDidDisappear } from '@/core/navigation/visibility';

/** The phone's back button does nothing on this screen, but it works on those opened from it. */
export function useDisableAndroidBackButton(): void {
  const [isCovered, setIsCovered] = useState(false);
  useDidDisappear(() => setIsCovered(true));
  useDidAppear(() => setIsCovered(false));

  useEffect(() => {
    if (!isAndroid || isCovered) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, [isCovered]);
}

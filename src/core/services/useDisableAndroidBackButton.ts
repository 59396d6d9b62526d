import { useEffect } from 'react';
import { BackHandler } from 'react-native';

import { isAndroid } from '@/config/device';
import { useIsCovered } from '@/core/navigation/visibility';

/** The phone's back button does nothing on this screen, but it works on those opened from it. */
export function useDisableAndroidBackButton(): void {
  const isCovered = useIsCovered();

  useEffect(() => {
    if (!isAndroid || isCovered) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, [isCovered]);
}

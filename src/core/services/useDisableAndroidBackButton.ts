import { useEffect } from 'react';
import { BackHandler } from 'react-native';

import { isAndroid } from '@/config/device';

/** While the screen stands, the phone's back button neither closes it nor leaves the app. */
export function useDisableAndroidBackButton(): void {
  useEffect(() => {
    if (!isAndroid) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, []);
}

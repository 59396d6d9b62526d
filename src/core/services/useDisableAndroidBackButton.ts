import { useEffect } from 'react';
import { BackHandler } from 'react-native';

import { isAndroid } from '@/config/device';

/** While the screen is open, the phone's back button does nothing. */
export function useDisableAndroidBackButton(): void {
  useEffect(() => {
    if (!isAndroid) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => subscription.remove();
  }, []);
}

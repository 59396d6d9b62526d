import { hide, preventAutoHideAsync } from 'expo-splash-screen';

import type { BehindSplash as BehindSplashComponent, Splash } from './contract';

export const splash: Splash = {
  keep: () => {
    preventAutoHideAsync().catch((error: unknown) => console.log('The splash was gone', error));
  },
  hide,
};

/** Phones put the picture over the whole app by themselves. */
export const BehindSplash: BehindSplashComponent = ({ children }) => children;

import { AppState } from 'react-native';

import type { Foreground } from './contract';

export const foreground: Foreground = {
  isLeft: () => AppState.currentState === 'background',
  onLeave: listener => {
    // An iPhone is "inactive" first, and may never reach "background" when the app is closed.
    AppState.addEventListener('change', state => {
      if (state !== 'active') listener();
    });
  },
};

import { createContext } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';

/** Where a stack is shown: in a tab, in a modal, or alone in the window. */
export const StackPlaceContext = createContext<'tabs' | 'modal' | 'window'>('window');

/** What sheets and crashed screens need to know about the frame of their screen. */
export interface Surroundings {
  hasTopBar: boolean;
  /** Of the phone's own bars. Some may be next to a bar of the app, and not to the screen. */
  phoneInsets: EdgeInsets;
  /**
   * Closes the screen. Missing if the top bar has a back button, or if there is nothing to go back
   * to.
   */
  goBack?: () => void;
}

export const SurroundingsContext = createContext<Surroundings>({
  hasTopBar: true,
  phoneInsets: { top: 0, right: 0, bottom: 0, left: 0 },
});

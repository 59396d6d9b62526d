import { createContext } from 'react';

/** Where a stack is shown: in a tab, in a modal, or alone in the window. */
export const StackPlaceContext = createContext<'tabs' | 'modal' | 'window'>('window');

/** What sheets and crashed screens need to know about the frame of their screen. */
export interface Surroundings {
  hasTopBar: boolean;
  /** Of the phone's own bar, which may be below the tab bar. */
  homeBarHeight: number;
  /**
   * Closes the screen. Missing if the top bar has a back button, or if there is nothing to go back
   * to.
   */
  goBack?: () => void;
}

export const SurroundingsContext = createContext<Surroundings>({
  hasTopBar: true,
  homeBarHeight: 0,
});

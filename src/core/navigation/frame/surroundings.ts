import { createContext } from 'react';

/** Where a stack is shown: in a tab, in a modal, or alone in the window. */
export const StackPlaceContext = createContext<'tabs' | 'modal' | 'window'>('window');

/** What a crashed screen needs to know about its frame to offer a way back. */
export interface Surroundings {
  hasTopBar: boolean;
  /**
   * Closes the screen. Missing if the top bar has a back button, or if there is nothing to go back
   * to.
   */
  goBack?: () => void;
}

export const SurroundingsContext = createContext<Surroundings>({ hasTopBar: true });

import { createContext } from 'react';

/** Where a stack of screens is: under the tab bar, in a modal, or alone in the window. */
export const StackPlaceContext = createContext<'tabs' | 'modal' | 'window'>('window');

/** What a screen has to know of its frame when it fails, and can't lead back by itself. */
export interface Surroundings {
  hasTopBar: boolean;
  /** Leaves the screen. It is missing when the bar has a back button, and where nothing is behind. */
  goBack?: () => void;
}

export const SurroundingsContext = createContext<Surroundings>({ hasTopBar: true });

export interface StatusBar {
  /** The colour of its text and signs. */
  setStyle: (style: 'light' | 'dark') => void;
}

export interface StatusBar {
  /** The colour of its text and icons. */
  setStyle: (style: 'light' | 'dark') => void;
}

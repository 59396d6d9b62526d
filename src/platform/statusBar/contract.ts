/** For Android and the recorder page. An iPhone asks the open screen itself. */
export interface StatusBar {
  /** The colour of its text and icons. */
  setStyle: (style: 'light' | 'dark') => void;
  setHidden: (isHidden: boolean) => void;
}

export interface Network {
  /**
   * Called when the network changes. `isLost` if the phone has none now. Otherwise only a real
   * request shows whether it works.
   */
  onChange: (listener: (isLost: boolean) => void) => () => void;
}

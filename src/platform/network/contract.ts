export interface Network {
  /**
   * Called when the network changes, without saying how. Only a real request shows whether it
   * works.
   */
  onChange: (listener: () => void) => () => void;
}

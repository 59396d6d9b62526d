export interface Network {
  /** Tells of every change of the phone's network, not of what it is: only a real request shows that. */
  onChange: (listener: () => void) => () => void;
}

export interface Splash {
  /** Keeps the picture that the system shows while the app loads. */
  keep: () => void;
  hide: () => void;
}

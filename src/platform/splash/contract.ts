export interface Splash {
  /** Keeps the system's splash screen visible. */
  keep: () => void;
  hide: () => void;
}

/** Once the app is out of sight, the system may end it at any time, and an Android phone stops its timers. */
export interface Foreground {
  isLeft: () => boolean;
  onLeave: (listener: () => void) => void;
}

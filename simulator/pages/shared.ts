/** What the app's page needs to know of the world. */
export interface PageSettings {
  offline: boolean;
  clockOffset: number;
}

/** Narrower, and the phone leaves no room to read beside it. */
export const PHONE_FRAME_MIN_WIDTH = 1100;

/** Reaches every page of this browser, in whichever tab the settings were changed. */
export const settingsChannel = () => new BroadcastChannel('simulator');

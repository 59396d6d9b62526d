/** The world's settings that the app's page needs. */
export interface PageSettings {
  offline: boolean;
  clockOffset: number;
  /** The traveller has left the app, for example for the phone's settings. */
  isInBackground?: boolean;
}

/** A channel to all pages in this browser, in every tab. */
export type SettingsChannel = 'simulator';

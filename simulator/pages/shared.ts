/** What the app's page needs to know of the world. */
export interface PageSettings {
  offline: boolean;
  clockOffset: number;
}

/** The channel that reaches every page of this browser, in whichever tab the settings were changed. */
export type SettingsChannel = 'simulator';

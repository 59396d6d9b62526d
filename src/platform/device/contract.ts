export interface Device {
  /** Two letters; fails when the phone names none. */
  getRegion: () => Promise<string>;
  /** The traveller's preferred language as a tag, such as "nl-BE". */
  getLanguage: () => string;
  /** Major, minor and patch, possibly followed by more. */
  getAppVersion: () => Promise<string>;
}

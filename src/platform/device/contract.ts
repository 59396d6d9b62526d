export interface Device {
  /** The region as two letters. Rejects if the phone has none. */
  getRegion: () => Promise<string>;
  /** The preferred language as a tag, such as "nl-BE". */
  getLanguage: () => string;
  /** Major, minor and patch version, possibly followed by more. */
  getAppVersion: () => Promise<string>;
}

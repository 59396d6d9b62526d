export interface Device {
  /** The region as two letters. Rejects if the phone has none. */
  getRegion: () => Promise<string>;
  /** The preferred language as a tag, such as "nl-BE". */
  getLanguage: () => string;
  /** Tells screen readers the language of the app's texts. */
  setTextLanguage: (tag: string) => void;
  /** Major, minor and patch version, possibly followed by more. */
  getAppVersion: () => Promise<string>;
}

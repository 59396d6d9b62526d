const LANGUAGES = ['en', 'fr', 'nl', 'de'] as const;

/** What travellers read. */
export type Language = (typeof LANGUAGES)[number];

/** "de" of "de-DE". A phone that has named none is answered in English. */
export const readLanguage = (locale: string | null): Language =>
  LANGUAGES.find(language => locale?.startsWith(language)) ?? 'en';

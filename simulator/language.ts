const LANGUAGES = ['en', 'fr', 'nl', 'de'] as const;

/** The languages of the services' texts. */
export type Language = (typeof LANGUAGES)[number];

/** "de" for "de-DE". Without a language the texts are in English. */
export const readLanguage = (locale: string | null): Language =>
  LANGUAGES.find(language => locale?.startsWith(language)) ?? 'en';

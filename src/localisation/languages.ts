/** All languages of the app. Tables by language don't compile until they have a new one. */
export const LANGUAGES = ['en', 'fr', 'nl', 'de'] as const;

export type Language = (typeof LANGUAGES)[number];

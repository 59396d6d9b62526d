import { LANGUAGES } from '@/localisation/languages';
import type { Language } from '@/localisation/languages';

/** "de" for "de-DE". Without a language the texts are in English. */
export const readLanguage = (locale: string | null): Language =>
  LANGUAGES.find(language => locale?.startsWith(language)) ?? 'en';

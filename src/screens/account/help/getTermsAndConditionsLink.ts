/*
 * Maps a market to the page names of its legal texts. Markets that share a language share one
 * object, so a changed name reaches all of them. The lookup accepts own keys only, so a string
 * such as `toString` gives undefined and not something inherited.
 */
import type { MarketCode } from '@/localisation';

type LegalPages = { conditions: string; privacy: string; cookies: string };

const english: LegalPages = {
  conditions: 'conditions-carriage',
  privacy: 'privacy-policy',
  cookies: 'cookies-and-personal-data',
};
const french: LegalPages = {
  conditions: 'conditions-de-transport',
  privacy: 'confidentialite-des-donnees',
  cookies: 'utilisation-des-cookies',
};
const dutch: LegalPages = {
  conditions: 'vervoersvoorwaarden',
  privacy: 'privacybeleid',
  cookies: 'ons-cookiebeleid',
};
const german: LegalPages = {
  conditions: 'befoerderungsbedingungen',
  privacy: 'datenschutzpolitik',
  cookies: 'cookies-personenbezogene-daten',
};

/**
 * The `Record` type makes a market without pages a compile error.
 */
const pages: Record<MarketCode, LegalPages> = {
  'uk-en': english,
  'be-en': english,
  'us-en': english,
  'rw-en': english,
  'fr-fr': french,
  'be-fr': french,
  'nl-nl': dutch,
  'be-nl': dutch,
  'de-de': german,
};

/** The last part of each legal page's address, which is in the market's language. */
export const getTermsAndConditionsLink = (market: string): LegalPages | undefined =>
  Object.hasOwn(pages, market) ? pages[market as MarketCode] : undefined;

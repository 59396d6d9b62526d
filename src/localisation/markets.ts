import { SERVICE_NUMBERS } from '@/config/sites';

import { LANGUAGES } from './languages';
import type { Language } from './languages';

export const MarketCode = {
  UK_EN: 'uk-en',
  FR_FR: 'fr-fr',
  US_EN: 'us-en',
  NL_NL: 'nl-nl',
  BE_EN: 'be-en',
  BE_FR: 'be-fr',
  BE_NL: 'be-nl',
  DE_DE: 'de-de',
  RW_EN: 'rw-en',
} as const;

export type MarketCode = (typeof MarketCode)[keyof typeof MarketCode];

/** Device regions that have their own market. Both "UK" and "GB" occur. */
const RegionCode = {
  america: 'US',
  belgium: 'BE',
  uk: 'UK',
  britain: 'GB',
  france: 'FR',
  netherlands: 'NL',
  germany: 'DE',
} as const;

/** The key of a market's translation table. */
export type Locale =
  | 'en-GB'
  | 'fr-FR'
  | 'en-US'
  | 'nl-NL'
  | 'en-BE'
  | 'fr-BE'
  | 'nl-BE'
  | 'de-DE'
  | 'en-RW';

interface Market {
  locale: Locale;
  currency: 'EUR' | 'GBP' | 'USD';
}

const MARKETS: ReadonlyMap<string, Market> = new Map<MarketCode, Market>([
  [MarketCode.UK_EN, { locale: 'en-GB', currency: 'GBP' }],
  [MarketCode.FR_FR, { locale: 'fr-FR', currency: 'EUR' }],
  [MarketCode.US_EN, { locale: 'en-US', currency: 'USD' }],
  [MarketCode.NL_NL, { locale: 'nl-NL', currency: 'EUR' }],
  [MarketCode.BE_EN, { locale: 'en-BE', currency: 'EUR' }],
  [MarketCode.BE_FR, { locale: 'fr-BE', currency: 'EUR' }],
  [MarketCode.BE_NL, { locale: 'nl-BE', currency: 'EUR' }],
  [MarketCode.DE_DE, { locale: 'de-DE', currency: 'EUR' }],
  [MarketCode.RW_EN, { locale: 'en-RW', currency: 'GBP' }],
]);

/** The store has an empty code until the first start has chosen a market, which gives no locale. */
export const getLocale = (marketCode: string) => MARKETS.get(marketCode)?.locale;

/** The push service has no "rest of the world". */
export const getAirshipLocale = (marketCode: string) =>
  marketCode === MarketCode.RW_EN ? 'en-US' : getLocale(marketCode);

const CURRENCY_SYMBOLS: ReadonlyMap<string, string> = new Map([
  ['EUR', '€'],
  ['GBP', '£'],
  ['USD', '$'],
]);

/** Currencies that we don't sell in are written as their code. */
export const getCurrencySymbol = (currency: string) => CURRENCY_SYMBOLS.get(currency) ?? currency;

export const getLocaleCurrency = (marketCode: string) => MARKETS.get(marketCode)?.currency ?? 'GBP';

/** "uk" for "uk-en". For a translation locale, its language. */
export const getLocaleMarket = (code: string) => code.replace(/-.*/s, '');

/** "en" for "uk-en". */
export const getLocaleLanguage = (code: string): string | undefined => code.split('-')[1];

/** The market's language, English for a code that isn't a market. */
export const getSimplifiedLocale = (marketCode: string): Language =>
  (MARKETS.has(marketCode) && LANGUAGES.find(code => code === getLocaleLanguage(marketCode))) ||
  'en';

const SUPPORT_NUMBERS: ReadonlyMap<string, string> = new Map<MarketCode, string>([
  [MarketCode.FR_FR, SERVICE_NUMBERS.france],
  [MarketCode.BE_EN, SERVICE_NUMBERS.belgium],
  [MarketCode.BE_FR, SERVICE_NUMBERS.belgium],
  [MarketCode.BE_NL, SERVICE_NUMBERS.belgium],
  [MarketCode.NL_NL, SERVICE_NUMBERS.netherlands],
]);

/** As dialled within the country. Markets without a number of their own get the British one. */
export const getMarketSupportNumber = (marketCode: string) =>
  SUPPORT_NUMBERS.get(marketCode) ?? SERVICE_NUMBERS.uk;

const MARKET_BY_REGION: ReadonlyMap<string, MarketCode> = new Map([
  [RegionCode.america, MarketCode.US_EN],
  [RegionCode.uk, MarketCode.UK_EN],
  [RegionCode.britain, MarketCode.UK_EN],
  [RegionCode.france, MarketCode.FR_FR],
  [RegionCode.netherlands, MarketCode.NL_NL],
  [RegionCode.germany, MarketCode.DE_DE],
]);

const COMMON_COUNTRIES: ReadonlySet<string> = new Set([
  RegionCode.britain,
  RegionCode.france,
  RegionCode.belgium,
  RegionCode.america,
  RegionCode.netherlands,
  RegionCode.germany,
]);

/** Countries are written by their ISO code here, so "UK" isn't one. */
export const isCommonCountry = (region: string) => COMMON_COUNTRIES.has(region);

const BELGIAN_MARKET_BY_LANGUAGE: ReadonlyMap<string, MarketCode> = new Map([
  ['fr', MarketCode.BE_FR],
  ['nl', MarketCode.BE_NL],
]);

/**
 * The market for a new traveller. The language only matters in Belgium, which has three markets.
 */
export function getMarketForRegion(region: string | undefined, languageTag: string): MarketCode {
  if (region === RegionCode.belgium) {
    return BELGIAN_MARKET_BY_LANGUAGE.get(getLocaleMarket(languageTag)) ?? MarketCode.BE_EN;
  }
  return MARKET_BY_REGION.get(region ?? '') ?? MarketCode.RW_EN;
}

export { LANGUAGES } from './languages';
export type { Language } from './languages';
export { getCurrentLocale, i18n, setTranslationsLocale, uppercaseI18n, withColon } from './lookup';
export type { TextParameters } from './lookup';
export {
  getAirshipLocale,
  getCurrencySymbol,
  getLocale,
  getLocaleCurrency,
  getLocaleLanguage,
  getLocaleMarket,
  getMarketForRegion,
  getMarketSupportNumber,
  getSimplifiedLocale,
  isCommonCountry,
  MarketCode,
} from './markets';
export type { FormErrors, TranslationKey } from './texts';

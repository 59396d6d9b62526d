import { BPA_PARTNER_HOST, WEBVIEW } from '@/config/webPages';
import type { MarketCode } from '@/localisation';

/** The market is empty until the first start has chosen one. */
type Market = MarketCode | '';

/** The page that finds the lowest fares. */
export const buildLFFUrl = (market: Market, queryString = ''): string =>
  `${WEBVIEW.lff.baseUrl}/${market}/find-lowest-fares${queryString && `?${queryString}`}`;

/** Whether a link leads out of the booking pages, to a partner. */
export const isBPAExternallLink = (url = ''): boolean => url.includes(BPA_PARTNER_HOST);

const cookiePolicies: Record<MarketCode, string> = {
  'uk-en': 'cookies-and-personal-data',
  'us-en': 'cookies-and-personal-data',
  'be-en': 'cookies-and-personal-data',
  'rw-en': 'cookies-and-personal-data',
  'fr-fr': 'utilisation-des-cookies',
  'be-fr': 'utilisation-des-cookies',
  'be-nl': 'ons-cookiebeleid',
  'nl-nl': 'ons-cookiebeleid',
  'de-de': 'cookies-personenbezogene-daten',
};

/** The last part of the address of a market's cookie policy. */
export const getCookieUrl = (market: Market): string | undefined =>
  market ? cookiePolicies[market] : undefined;

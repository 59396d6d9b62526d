import { BPA_PARTNER_HOST, LUGGAGE_URL, MAGAZINE_URL, WEBVIEW } from '@/config/webPages';
import type { MarketCode } from '@/localisation';

/** Empty until the first start has chosen a market. */
type Market = MarketCode | '';

/** The page for finding the lowest fares. */
export const buildLFFUrl = (market: Market, queryString = ''): string =>
  `${WEBVIEW.lff.baseUrl}/${market}/find-lowest-fares${queryString && `?${queryString}`}`;

/** Whether a link leads from the booking pages to a partner. */
export const isBPAExternallLink = (url = ''): boolean =>
  BPA_PARTNER_HOST !== '' && url.includes(BPA_PARTNER_HOST);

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

/** The last part of the address of each market's cookie policy. */
export const getCookieUrl = (market: Market): string | undefined =>
  market ? cookiePolicies[market] : undefined;

const privacyPolicies: Record<MarketCode, string> = {
  'uk-en': 'privacy-policy',
  'us-en': 'privacy-policy',
  'be-en': 'privacy-policy',
  'rw-en': 'privacy-policy',
  'fr-fr': 'confidentialite-des-donnees',
  'be-fr': 'confidentialite-des-donnees',
  'be-nl': 'privacybeleid',
  'nl-nl': 'privacybeleid',
  'de-de': 'datenschutzpolitik',
};

/** The last part of the address of each market's privacy policy. */
export const getPrivacyPolicyUrl = (market: Market): string | undefined =>
  market ? privacyPolicies[market] : undefined;

const VerdelWidgetUrls: Record<MarketCode, string> = {
  'uk-en': 'about-corvanta/corvanta-verdel-join-forces',
  'us-en': 'about-corvanta/corvanta-verdel-join-forces',
  'be-en': 'about-corvanta/corvanta-verdel-join-forces',
  'rw-en': 'about-corvanta/corvanta-verdel-join-forces',
  'fr-fr': 'a-propos-dcorvanta/union-corvanta-et-verdel',
  'be-fr': 'a-propos-dcorvanta/union-corvanta-et-verdel',
  'be-nl': 'over-corvanta/corvanta-verdel-gaan-samen',
  'nl-nl': 'over-corvanta/corvanta-verdel-gaan-samen',
  'de-de': 'ueber-corvanta/corvanta-und-verdel-vereinen-kraefte',
};

/** The page about the sister brand. */
export const buildVerdelURL = (market: Market): string =>
  `${WEBVIEW.verdel.baseUrl}/${market}/${market && VerdelWidgetUrls[market]}`;

export const tessarineMagazineUrl = `${MAGAZINE_URL}/issues/winter-2023/tessarine`;

const luggageCampaigns: Partial<Record<MarketCode, string>> = {
  'uk-en': 'uk',
  'rw-en': 'row',
  'us-en': 'us',
  'be-en': 'be-en',
};

/** The partner for door-to-door luggage, in the markets that have one. */
export const luggageUrl: Partial<Record<MarketCode, string>> = Object.fromEntries(
  Object.entries(luggageCampaigns).map(([market, campaign]) => [
    market,
    `${LUGGAGE_URL}/?utm_source=mobile&utm_medium=widget&utm_campaign=${campaign}`,
  ]),
);

/*
 * Provides the two layers that the English tables outside Britain put on top of `enGB`: links
 * rewritten for one market, and wording common to those markets. The links are derived from the
 * British texts on each call, so an edit there carries over, while the wording is fixed.
 */
import { enGB } from '.';
import type { MarketCode } from '../markets';
import type { Differences } from '../texts';

/** Texts that link to the market's own pages. */
const MARKET_PAGES = [
  'registerScreen.link.marketingPrivacyPolicy',
  'registerScreen.checkbox.offers',
  'bookingMagnetScreen.groupBooking.url',
  'eVoucherScreen.footer',
  'passengerSelector.youth.info',
  'passengerSelector.maxPassengers',
  'passengerInformationSelectDetails.api.accordion.link.url',
  'advancePassengerInformationForm.travelDocumentType.linkUrl',
] as const;

/**
 * Swaps the market segment in each listed text; for a market code `be-en`, "/uk-en/newsletters"
 * becomes "/be-en/newsletters". Both slashes are part of the match, so an address that ends in
 * "/uk-en" stays British. A new text with a British link has to be added to `MARKET_PAGES`, or its
 * link isn't rewritten.
 */
export const getMarketPages = (market: MarketCode): Differences =>
  Object.fromEntries(
    MARKET_PAGES.map(key => [key, enGB[key].replaceAll('/uk-en/', `/${market}/`)]),
  );

/** Texts that differ from the British ones in all other English-speaking markets. */
export const abroad: Differences = {
  'authScreen.CTA.registerNow': 'Register now',
  'changeJourney.title.screen': 'Change my journey',
  'club.level.moveUpLevels': 'Move up the levels of the Club as you travel',
  'club.link.faq': 'FAQ',
  'clubcard.text.champagneAltura': 'Altura members get a bottle of champagne',
  'clubcard.text.twentyDiscount': '20% discount',
  'registerScreen.checkbox.deals': 'Send me the latest deals',
};

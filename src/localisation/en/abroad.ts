import { enGB } from '.';
import type { MarketCode } from '../markets';
import type { Differences } from '../texts';

/** The texts that lead to a page of the market itself. */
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

export const getMarketPages = (market: MarketCode): Differences =>
  Object.fromEntries(
    MARKET_PAGES.map(key => [key, enGB[key].replaceAll('/uk-en/', `/${market}/`)]),
  );

/** What every English-speaking market but the United Kingdom says otherwise. */
export const abroad: Differences = {
  'authScreen.CTA.registerNow': 'Register now',
  'changeJourney.title.screen': 'Change my journey',
  'club.level.moveUpLevels': 'Move up the levels of the Club as you travel',
  'club.link.faq': 'FAQ',
  'clubcard.text.champagneAltura': 'Altura members get a bottle of champagne',
  'clubcard.text.twentyDiscount': '20% discount',
  'registerScreen.checkbox.deals': 'Send me the latest deals',
};

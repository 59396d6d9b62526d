import { setting } from './setting';

// Must be complete addresses: links in texts open outside the app only if they contain "http".

/** The operator's public site, and how it is written in texts. */
export const DOTCOM_URL = setting(BUILD_SETTINGS.DOTCOM_URL);
export const SITE_NAME = setting(BUILD_SETTINGS.SITE_NAME);

/** Other sites of the operator that texts link to. */
export const HELP_URL = setting(BUILD_SETTINGS.HELP_URL);
export const FORMS_URL = setting(BUILD_SETTINGS.FORMS_URL);
export const GROUP_BOOKINGS_URL = setting(BUILD_SETTINGS.GROUP_BOOKINGS_URL);
export const ACCOUNT_URL = setting(BUILD_SETTINGS.ACCOUNT_URL);
export const WHEELCHAIR_USER_URL = setting(BUILD_SETTINGS.WHEELCHAIR_USER_URL);

export const PARTNER_SITES = {
  attractions: setting(BUILD_SETTINGS.ATTRACTIONS_URL),
  taxi: setting(BUILD_SETTINGS.TAXI_URL),
  accor: setting(BUILD_SETTINGS.ACCOR_URL),
  amexCatalogue: setting(BUILD_SETTINGS.AMEX_CATALOGUE_URL),
  amexUK: setting(BUILD_SETTINGS.AMEX_UK_URL),
  hertz: setting(BUILD_SETTINGS.HERTZ_URL),
  hertzBelgium: setting(BUILD_SETTINGS.HERTZ_BELGIUM_URL),
  hertzUK: setting(BUILD_SETTINGS.HERTZ_UK_URL),
  sncb: setting(BUILD_SETTINGS.SNCB_URL),
};

/** Customer service, as dialled within the country; `international` from everywhere else. */
export const SERVICE_NUMBERS = {
  uk: setting(BUILD_SETTINGS.SERVICE_NUMBER_UK),
  france: setting(BUILD_SETTINGS.SERVICE_NUMBER_FRANCE),
  belgium: setting(BUILD_SETTINGS.SERVICE_NUMBER_BELGIUM),
  germany: setting(BUILD_SETTINGS.SERVICE_NUMBER_GERMANY),
  netherlands: setting(BUILD_SETTINGS.SERVICE_NUMBER_NETHERLANDS),
  international: setting(BUILD_SETTINGS.SERVICE_NUMBER_INTERNATIONAL),
};

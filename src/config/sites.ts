import { atAppServer } from './appServer';

/** The operator's public site, and its name as a reader would type it. */
export const DOTCOM_URL = atAppServer(BUILD_SETTINGS.DOTCOM_URL);
export const SITE_NAME = BUILD_SETTINGS.SITE_NAME;

/** The operator's other sites that texts lead to. */
export const HELP_URL = atAppServer(BUILD_SETTINGS.HELP_URL);
export const FORMS_URL = atAppServer(BUILD_SETTINGS.FORMS_URL);
export const GROUP_BOOKINGS_URL = atAppServer(BUILD_SETTINGS.GROUP_BOOKINGS_URL);
export const ACCOUNT_URL = atAppServer(BUILD_SETTINGS.ACCOUNT_URL);

export const PARTNER_SITES = {
  accor: BUILD_SETTINGS.ACCOR_URL,
  amexCatalogue: BUILD_SETTINGS.AMEX_CATALOGUE_URL,
  amexUK: BUILD_SETTINGS.AMEX_UK_URL,
  hertz: BUILD_SETTINGS.HERTZ_URL,
  hertzBelgium: BUILD_SETTINGS.HERTZ_BELGIUM_URL,
  hertzUK: BUILD_SETTINGS.HERTZ_UK_URL,
  sncb: BUILD_SETTINGS.SNCB_URL,
};

/** Customer service by telephone, as dialled in the country; `international` from anywhere. */
export const SERVICE_NUMBERS = {
  uk: BUILD_SETTINGS.SERVICE_NUMBER_UK,
  france: BUILD_SETTINGS.SERVICE_NUMBER_FRANCE,
  belgium: BUILD_SETTINGS.SERVICE_NUMBER_BELGIUM,
  netherlands: BUILD_SETTINGS.SERVICE_NUMBER_NETHERLANDS,
  international: BUILD_SETTINGS.SERVICE_NUMBER_INTERNATIONAL,
};

import { atAppServer } from './appServer';
import { DEEPLINK_HOTELS } from './manageBookingPages';
import { setting } from './setting';

const site = { baseUrl: setting(BUILD_SETTINGS.DOTCOM_URL) };

/**
 * The base addresses of the operator's web applications. `searchProxy` is the path of a search
 * page.
 */
export const WEBVIEW = {
  accounts: { baseUrl: setting(BUILD_SETTINGS.WEBVIEW_ACLP) },
  bpa: { baseUrl: setting(BUILD_SETTINGS.WEBVIEW_BPA), searchProxy: 'train-search' },
  trainSearch: { ...site, searchProxy: 'search' },
  lff: site,
  hotels: { baseUrl: DEEPLINK_HOTELS },
  verdel: site,
};

/** The operator's domain, without a host name. */
export const WEB_DOMAIN = setting(BUILD_SETTINGS.WEB_DOMAIN);

/** Links to this partner open outside the booking pages. */
export const BPA_PARTNER_HOST = setting(BUILD_SETTINGS.BPA_PARTNER_HOST);

/** The sites of the on-board magazine and of the luggage partner. */
export const MAGAZINE_URL = setting(BUILD_SETTINGS.MAGAZINE_URL);
export const LUGGAGE_URL = setting(BUILD_SETTINGS.LUGGAGE_URL);

/** Documents that the operator publishes for the app, such as the on-board menus. */
export const STATIC_ASSETS = atAppServer(BUILD_SETTINGS.WEBVIEW_STATIC_ASSETS);

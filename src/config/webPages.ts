import { setting } from './setting';

const site = { baseUrl: setting(BUILD_SETTINGS.DOTCOM_URL) };

/** Where the operator's web applications begin; `searchProxy` is the path of a search page. */
export const WEBVIEW = {
  accounts: { baseUrl: setting(BUILD_SETTINGS.WEBVIEW_ACLP) },
  bpa: { baseUrl: setting(BUILD_SETTINGS.WEBVIEW_BPA), searchProxy: 'train-search' },
  trainSearch: { ...site, searchProxy: 'search' },
  lff: site,
  hotels: { baseUrl: setting(BUILD_SETTINGS.DEEPLINK_HOTELS) },
  verdel: site,
};

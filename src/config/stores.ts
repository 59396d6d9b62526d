import { isIOS } from './device';
import { setting } from './setting';

/** The app's identity in the two stores. */
export const appInfo = {
  appName: 'corvanta-trains',
  appStoreId: setting(BUILD_SETTINGS.APP_STORE_ID),
  playStoreId: setting(BUILD_SETTINGS.PLAY_STORE_ID),
};

export const APP_STORE_LINK = `itms-apps://${setting(BUILD_SETTINGS.APP_STORE_HOST)}/app/id${appInfo.appStoreId}?action=write-review`;
export const GOOGLE_PLAY_LINK = `market://details?id=${appInfo.playStoreId}`;

/** The web page of the app in this phone's store; `area` is a language or a region. */
export const getStorePage = (area: string): string =>
  isIOS
    ? `https://${setting(BUILD_SETTINGS.APP_STORE_HOST)}/${area}/app/${appInfo.appName}/id${appInfo.appStoreId}`
    : `https://${setting(BUILD_SETTINGS.PLAY_STORE_HOST)}/store/apps/details?id=${appInfo.playStoreId}`;

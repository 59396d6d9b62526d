import { isIOS } from './device';
import { setting } from './setting';

/** The app's ids in the two stores. */
export const appInfo = {
  appName: 'corvanta-trains',
  appStoreId: setting(BUILD_SETTINGS.APP_STORE_ID),
  playStoreId: setting(BUILD_SETTINGS.PLAY_STORE_ID),
};

export const APP_STORE_LINK = `itms-apps://${setting(BUILD_SETTINGS.APP_STORE_HOST)}/app/id${appInfo.appStoreId}?action=write-review`;
export const GOOGLE_PLAY_LINK = `market://details?id=${appInfo.playStoreId}`;

type StoreIdentity = { appName: string; appStoreId: string; playStoreId: string };

/** The web page of an app in this phone's store. `area` is a language or a region. */
export const getStorePage = (
  { appName, appStoreId, playStoreId }: StoreIdentity,
  area: string,
): string =>
  isIOS
    ? `https://${setting(BUILD_SETTINGS.APP_STORE_HOST)}/${area}/app/${appName}/id${appStoreId}`
    : `https://${setting(BUILD_SETTINGS.PLAY_STORE_HOST)}/store/apps/details?id=${playStoreId}`;

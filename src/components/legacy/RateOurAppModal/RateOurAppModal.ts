import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import { isIOS } from '@/config/device';
import { APP_STORE_LINK, GOOGLE_PLAY_LINK } from '@/config/stores';
import { i18n } from '@/localisation';
import { showAlert } from '@/platform/alerts';
import { links } from '@/platform/links';

async function openStore(): Promise<boolean> {
  const storeLink = isIOS ? APP_STORE_LINK : GOOGLE_PLAY_LINK;
  try {
    if (!(await links.canOpen(storeLink))) return false;
    await links.open(storeLink);
    return true;
  } catch {
    // If the phone has no store, no error is shown.
    return false;
  }
}

/**
 * Asks for a rating. The callback gets "no" right away, and "yes" once the store page has opened.
 */
export function RateOurAppModal(callback: (isRating: boolean) => void, screen: string): void {
  const decline = {
    text: i18n.t('rateOurApp.label.no'),
    style: 'cancel' as const,
    onPress: () => {
      void sendDataLayer({ event: ANALYTICS_EVENT.RATE_OUR_APP_NOT_NOW, screen });
      callback(false);
    },
  };
  const accept = {
    text: i18n.t('rateOurApp.label.yes'),
    onPress: () => {
      void sendDataLayer({ event: ANALYTICS_EVENT.RATE_OUR_APP_OK, screen });
      void openStore().then(hasOpened => hasOpened && callback(true));
    },
  };
  showAlert(
    i18n.t('rateOurApp.label.title'),
    i18n.t('rateOurApp.label.description'),
    [decline, accept],
    { cancelable: false },
  );
}

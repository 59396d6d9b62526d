import { isIOS } from '@/config/device';
import { getSimplifiedLocale } from '@/localisation';

import { WalletButton } from './WalletButton';

/** What the button says, for each wallet and language. */
const texts = {
  ios: {
    en: 'Add to Apple Wallet',
    fr: 'Ajouter à Apple Wallet',
    nl: 'Voeg toe aan Apple Wallet',
    de: 'Zu Apple Wallet hinzufügen',
  },
  android: {
    en: 'Add to Google Wallet',
    fr: 'Ajouter à Google Wallet',
    nl: 'Toevoegen aan Google Wallet',
    de: 'Zu Google Wallet hinzufügen',
  },
};

export const getPassbookText = (market: string) =>
  (isIOS ? texts.ios : texts.android)[getSimplifiedLocale(market)];

/** The official artwork needs a licence; it can replace ours wallet by wallet. */
export const getPassbookImageElement = (market: string) => (
  <WalletButton text={getPassbookText(market)} />
);

import { isIOS } from '@/config/device';
import { getSimplifiedLocale } from '@/localisation';

import { WalletButton } from './WalletButton';

/**
 * The button for each wallet and language. The official artwork needs a licence; it can replace
 * these one by one.
 */
const artwork = {
  ios: {
    en: <WalletButton text="Add to Apple Wallet" />,
    fr: <WalletButton text="Ajouter à Apple Wallet" />,
    nl: <WalletButton text="Voeg toe aan Apple Wallet" />,
    de: <WalletButton text="Zu Apple Wallet hinzufügen" />,
  },
  android: {
    en: <WalletButton text="Add to Google Wallet" />,
    fr: <WalletButton text="Ajouter à Google Wallet" />,
    nl: <WalletButton text="Toevoegen aan Google Wallet" />,
    de: <WalletButton text="Zu Google Wallet hinzufügen" />,
  },
};

export const getPassbookImageElement = (market: string) =>
  (isIOS ? artwork.ios : artwork.android)[getSimplifiedLocale(market)];

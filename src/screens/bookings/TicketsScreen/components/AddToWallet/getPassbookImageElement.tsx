import { isIOS } from '@/config/device';
import { getLocaleLanguage } from '@/localisation';

import { WalletButton } from './WalletButton';

/**
 * The button of each wallet in each language. The wallets' own drawings need a licence; they take the
 * place of these one by one.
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

/** Takes the market code. English serves a language without artwork. */
export function getPassbookImageElement(market: string) {
  const buttons = isIOS ? artwork.ios : artwork.android;
  const own = Object.entries(buttons).find(([language]) => language === getLocaleLanguage(market));
  return own?.[1] ?? buttons.en;
}

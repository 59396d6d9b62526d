import WalletManager from 'react-native-wallet-manager';

import { isIOS } from '@/config/device';

import type { PassbookManager as Wallet } from './contract';

/** Android phones open the link of a pass instead. */
export const PassbookManager: Wallet | undefined = isIOS
  ? {
      passbookAvailability: WalletManager.canAddPasses,
      add: async passBookLink => {
        await WalletManager.addPassFromUrl(passBookLink);
      },
    }
  : undefined;

import WalletManager from 'react-native-wallet-manager';

import { isIOS } from '@/config/device';

import { links } from '../links';
import type { PassbookManager as Wallet } from './contract';

const getCode = (error: unknown) => error instanceof Error && 'code' in error && error.code;

/** Android phones open the link of the pass instead. */
export const PassbookManager: Wallet | undefined = isIOS
  ? {
      passbookAvailability: WalletManager.canAddPasses,
      add: async passBookLink => {
        try {
          await WalletManager.addPassFromUrl(passBookLink);
        } catch (error) {
          const code = getCode(error);
          // The package shows nothing for a pass that is in the wallet, even if its seat has changed.
          if (code === 'PASS_ALREADY_EXISTS') await links.open(passBookLink);
          // The traveller has closed the sheet.
          else if (code !== 'USER_CANCELLED') throw error;
        }
      },
    }
  : undefined;

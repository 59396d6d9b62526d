import WalletManager from 'react-native-wallet-manager';

import { isIOS } from '@/config/device';

import type { PassbookManager as Wallet } from './contract';

/** The traveller has closed the sheet, or the pass was there already: nothing has failed. */
const SETTLED = ['USER_CANCELLED', 'PASS_ALREADY_EXISTS'];

const isSettled = (error: unknown) =>
  error instanceof Error && 'code' in error && SETTLED.includes(String(error.code));

/** Android phones open the link of a pass instead. */
export const PassbookManager: Wallet | undefined = isIOS
  ? {
      passbookAvailability: WalletManager.canAddPasses,
      add: async passBookLink => {
        try {
          await WalletManager.addPassFromUrl(passBookLink);
        } catch (error) {
          if (!isSettled(error)) throw error;
        }
      },
    }
  : undefined;

import WalletManager from 'react-native-wallet-manager';

import { isIOS } from '@/config/device';

import type { PassbookManager as Wallet } from './contract';

/**
 * Codes for a sheet that was closed, and for a pass that had been added before. Neither is a
 * failure.
 */
const SETTLED = ['USER_CANCELLED', 'PASS_ALREADY_EXISTS'];

const isSettled = (error: unknown) =>
  error instanceof Error && 'code' in error && SETTLED.includes(String(error.code));

/** Android phones open the link of the pass instead. */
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

import { isIOS } from '@/config/device';

import { readPhone, record } from '../recorder';
import type { PassbookManager as Wallet } from './contract';

/** Shown in the recorder instead of a wallet. */
export const PassbookManager: Wallet | undefined = isIOS
  ? {
      passbookAvailability: async () => (await readPhone()).wallet,
      add: async passBookLink => record('wallet', 'pass', { passBookLink }),
    }
  : undefined;

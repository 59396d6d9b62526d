import { isIOS } from '@/config/device';

import { readPhone, record } from '../recorder';
import type { PassbookManager as Wallet } from './contract';

/** The recorder lists what a phone's wallet would have got. */
export const PassbookManager: Wallet | undefined = isIOS
  ? {
      passbookAvailability: async () => (await readPhone()).wallet,
      add: async passBookLink => record('wallet', 'pass', { passBookLink }),
    }
  : undefined;

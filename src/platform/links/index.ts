import { canOpenURL, openURL } from 'expo-linking';

import type { Links } from './contract';

/**
 * Before iOS 17, iPhones refuse addresses with spaces or accents, such as a map link with a hotel's
 * name. Characters that are already escaped stay as they are.
 */
const escapeAddress = (address: string) => encodeURI(address).replaceAll('%25', '%');

export const links: Links = {
  canOpen: async address => canOpenURL(escapeAddress(address)),
  open: async address => {
    await openURL(escapeAddress(address));
  },
};

import { canOpenURL, openURL } from 'expo-linking';

import type { Links } from './contract';

export const links: Links = {
  canOpen: canOpenURL,
  open: async address => {
    await openURL(address);
  },
};

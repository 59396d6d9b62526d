import { readPhone, record } from '../recorder';
import type { Links } from './contract';

const isStorePage = (address: string) => /^(itms-apps|market):/.test(address);

/** These would leave the app on a phone. Here they are only listed in the recorder. */
export const links: Links = {
  canOpen: async address => !isStorePage(address) || (await readPhone()).storePage,
  open: async address => record('links', address),
};

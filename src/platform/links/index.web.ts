import { readPhone, record } from '../recorder';
import type { Links } from './contract';

const isStorePage = (address: string) => /^(itms-apps|market):/.test(address);

/** On a phone these leave the app; here the recorder lists them, and the app stays where it is. */
export const links: Links = {
  canOpen: async address => !isStorePage(address) || (await readPhone()).storePage,
  open: async address => record('links', address),
};

import { API, API_KEY } from '@/config/services';

const endpoint = (basePath: string) => ({ basePath, url: API, key: API_KEY });

/** A request's address consists of `url`, `basePath` and its own path. */
export const ENDPOINTS = {
  accounts: endpoint('/accounts'),
  bookings: endpoint('/bookings'),
  cards: endpoint('/cards'),
  config: endpoint('/config'),
  disruption: endpoint('/disruption'),
  data: endpoint('/data'),
  rtti: endpoint('/rtti'),
  reachability: endpoint('/reachability'),
  travel: endpoint('/travel'),
  content: endpoint('/content'),
  pngReceipt: endpoint('/receipt'),
};

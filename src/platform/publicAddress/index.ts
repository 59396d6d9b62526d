/*
 * Asks the configured service for the public address, or takes it from the recorder if no service
 * is set.
 */
import { PUBLIC_ADDRESS_URL } from '@/config/services';

import { readOutside } from '../recorder';
import type { GetPublicAddress } from './contract';

export const getPublicAddress: GetPublicAddress = async () => {
  if (!PUBLIC_ADDRESS_URL) return (await readOutside()).publicAddress;

  const answer = await fetch(PUBLIC_ADDRESS_URL);
  // fetch also resolves for error statuses such as 500, whose text must not pass as an address.
  if (!answer.ok) throw new Error(`No public address: ${answer.status}`);
  return (await answer.text()).trim();
};

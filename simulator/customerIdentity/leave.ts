/*
 * Ends a membership, the earning of rewards or the whole account, by changing the stored data in
 * place.
 */
import type { Customer } from '@/data/customer/state';

import { makeAccounts } from '../userPool/accounts';
import type { World } from '../world';

/**
 * Once `loyalty` is null, `joinClub` accepts the customer again.
 */
export function leaveClub({ profile }: Customer) {
  if (profile) profile.loyalty = null;
  return { success: true };
}

export function stopEarning({ profile }: Customer) {
  if (profile?.loyalty) profile.loyalty.optedOutOfRewards = true;
  return { success: true };
}

/** Without its account, no token opens anything any more. */
export const deleteAccount = ({ email }: Customer, world: World): boolean =>
  world.part(makeAccounts).delete(email?.toLowerCase() ?? '');

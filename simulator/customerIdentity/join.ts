/*
 * Opens a membership in two places that belong together: the customer's profile and the ledgers.
 */
import { randomInt } from 'node:crypto';

import type { Customer } from '@/data/customer/state';

import { aMembership } from '../samples/memberships';
import type { World } from '../world';
import { openNewLedger } from './ledger';

/** Makes the customer a member of the first tier, without points. */
export function joinClub({ profile }: Customer, world: World) {
  if (!profile) throw new Error('The customer has no profile');
  if (profile.loyalty) throw new Error('The customer is a member already');

  // The upper bound is exclusive, so the number always has eight digits.
  const loyalty = aMembership('Tier1', String(randomInt(50_000_000, 100_000_000)), {
    startedAt: world.now(),
  });
  profile.loyalty = loyalty;
  // Ledgers are otherwise made for the sample members only. Without this one `ledgerOf` would
  // throw for the new member.
  openNewLedger(world, loyalty.membershipNumber);
  return { loyaltyId: loyalty.membershipNumber };
}

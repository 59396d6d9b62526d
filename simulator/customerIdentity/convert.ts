/*
 * Exchanges reward points by writing a negative entry to the customer's ledger, from which the
 * balance is summed.
 */
import type { Customer } from '@/data/customer/state';
import type { ConvertToAccorPointsMutationVariables } from '@/screens/loyalty/documents/customerIdentity.generated';

import type { World } from '../world';
import { getRewardPoints, ledgerOf } from './ledger';

const LEAST_POINTS = 500;

export function convertPoints(
  { points }: ConvertToAccorPointsMutationVariables,
  customer: Customer,
  world: World,
) {
  const ledger = ledgerOf(customer, world);
  // Both limits are inclusive: of 1040 points, 600 can be exchanged, but the remaining 440 are too
  // few for another exchange.
  if (points < LEAST_POINTS || points > getRewardPoints(ledger)) return { success: false };
  const at = world.now().getTime();
  ledger.push({ kind: 'exchanged', at, rewardPoints: -points, statusPoints: 0 });
  return { success: true };
}

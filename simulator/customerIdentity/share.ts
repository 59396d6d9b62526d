/*
 * Moves points from the signed-in member to another one, as a pair of entries with the same time
 * and opposite amounts. All checks come before the first entry, so a refused request leaves both
 * ledgers unchanged.
 */
import { GraphQLError } from 'graphql';

import type { Customer } from '@/data/customer/state';
import type { ShareIdentityPointsMutationVariables } from '@/screens/loyalty/documents/customerIdentity.generated';

import type { World } from '../world';
import { findLedger, getRewardPoints, ledgerOf } from './ledger';

/**
 * The return type `never` tells the compiler that `recipient` is defined after its check.
 */
function refuse(code: string): never {
  throw new GraphQLError('The points were not shared', { extensions: { code } });
}

export function sharePoints(
  { recipientMembershipNumber, amount }: ShareIdentityPointsMutationVariables,
  customer: Customer,
  world: World,
) {
  const own = ledgerOf(customer, world);
  const recipient = findLedger(world, recipientMembershipNumber);
  if (!recipient) refuse('resource.sharePoints.not.found');
  // Both lookups return the same array for the same number, so comparing references is enough.
  if (recipient === own) refuse('request.sharePoints.share.yourself');
  if (amount <= 0 || amount > getRewardPoints(own)) refuse('resource.sharePoints.points.limit');

  const at = world.now().getTime();
  own.push({ kind: 'sent', at, rewardPoints: -amount, statusPoints: 0 });
  recipient.push({ kind: 'received', at, rewardPoints: amount, statusPoints: 0 });
  return { success: true };
}

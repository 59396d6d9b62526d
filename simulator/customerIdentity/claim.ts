/*
 * Enters a claim for a past trip in the customer's ledger. The ledger also serves as the memory of
 * earlier claims: a reference that it already contains is refused.
 */
import type { Customer } from '@/data/customer/state';
import type { ClaimIdentityMissingPointsMutationVariables } from '@/screens/loyalty/documents/customerIdentity.generated';

import { makeBookings } from '../bookings';
import type { World } from '../world';
import { isPast } from './bookings';
import { ledgerOf } from './ledger';

/** Only past trips of the customer's own account can be claimed, and each only once. */
export function claimPoints(
  { bookingReference }: ClaimIdentityMissingPointsMutationVariables,
  customer: Customer,
  world: World,
) {
  const ledger = ledgerOf(customer, world);
  // The upper-case form is both looked up and stored, so 'pst001' and 'PST001' count as the same
  // trip.
  const reference = bookingReference.toUpperCase();
  const record = world.part(makeBookings).get(reference);
  const isOwnTrip = record?.owner === customer.customerId && isPast(record.booking, world.now());
  const isListed = ledger.some(entry => entry.bookingReference === reference);
  if (!isOwnTrip || isListed) return { success: false };

  // Without `rewardPoints` the entry is pending and adds 0 to the balance.
  ledger.push({ kind: 'claimed', at: world.now().getTime(), bookingReference: reference });
  return { success: true };
}

import type { Customer, Loyalty } from '@/data/customer/state';

import { sampleCustomers } from '../samples/customers';
import { openLedger } from '../samples/ledgers';
import type { World } from '../world';
import type { LedgerEntry } from './ledgerEntry';

/** Members that aren't listed here have a dozen entries. */
const entriesOf = new Map([
  [sampleCustomers.twoHundredBookings, 100],
  [sampleCustomers.passHolder, 0],
]);

/** All members' entries by membership number. Balances and statements are calculated from them. */
const makeLedgers = (world: World): Map<string, LedgerEntry[]> =>
  new Map(
    Object.values(sampleCustomers).flatMap(customer => {
      const { membershipNumber, rewardPoints, statusPoints } = customer.profile?.loyalty ?? {};
      if (!membershipNumber) return [];
      const balance = { rewardPoints: rewardPoints ?? 0, statusPoints: statusPoints ?? 0 };
      const entries = openLedger(balance, entriesOf.get(customer) ?? 12, world.now());
      return [[membershipNumber, entries]];
    }),
  );

export const openNewLedger = (world: World, membershipNumber: string): void =>
  void world.part(makeLedgers).set(membershipNumber, []);

/** Add entries to the returned list. Undefined if nobody has this number. */
export const findLedger = (
  world: World,
  membershipNumber: string | null | undefined,
): LedgerEntry[] | undefined => world.part(makeLedgers).get(membershipNumber ?? '');

/** The signed-in customer's ledger. Only members have one. */
export function ledgerOf({ profile }: Customer, world: World): LedgerEntry[] {
  const ledger = findLedger(world, profile?.loyalty?.membershipNumber);
  if (!ledger) throw new Error('The customer is not a member of the club');
  return ledger;
}

const sum = (ledger: LedgerEntry[], kind: 'rewardPoints' | 'statusPoints') =>
  ledger.reduce((total, entry) => total + (entry[kind] ?? 0), 0);

export const getRewardPoints = (ledger: LedgerEntry[]): number => sum(ledger, 'rewardPoints');

/** The membership with the current balances. */
export function withBalances(loyalty: Loyalty, world: World): Loyalty {
  const ledger = findLedger(world, loyalty.membershipNumber) ?? [];
  const rewardPoints = getRewardPoints(ledger);
  return {
    ...loyalty,
    points: rewardPoints,
    rewardPoints,
    statusPoints: sum(ledger, 'statusPoints'),
  };
}

/*
 * Tests the ledger together with the operations that write to it: sharing, exchanging, claiming
 * and joining. Each test makes its own world, so entries written by one don't change the balances
 * that another expects.
 */
import { sampleCustomers } from '../samples/customers';
import { World } from '../world';
import { claimPoints } from './claim';
import { convertPoints } from './convert';
import { joinClub } from './join';
import { getRewardPoints, ledgerOf, withBalances } from './ledger';
import { sharePoints } from './share';

const { tier1, tier2, outsideTheClub } = sampleCustomers;
const numberOf = (customer: typeof tier1) => customer.profile?.loyalty?.membershipNumber ?? '';

test('every member starts with the balance of the sample', () => {
  const world = new World();
  // The empty array drops customers without a membership from the list.
  const members = Object.values(sampleCustomers).flatMap(({ profile }) => profile?.loyalty ?? []);
  // `withBalances` sets `points` and `rewardPoints` to the same sum, so this also requires them to
  // be equal in each sample.
  expect(members.map(loyalty => withBalances(loyalty, world))).toEqual(members);
});

test('shared and exchanged points leave one balance, and shared ones arrive in the other', () => {
  const world = new World();
  const share = { recipientMembershipNumber: numberOf(tier2), amount: 200 };
  expect(sharePoints(share, tier1, world)).toEqual({ success: true });
  // The sample starts with 1240 points, and 200 of them are sent.
  expect(getRewardPoints(ledgerOf(tier1, world))).toBe(1040);
  expect(getRewardPoints(ledgerOf(tier2, world))).toBe(2650);
  // One point more than the balance of 1040.
  expect(() => sharePoints({ ...share, amount: 1041 }, tier1, world)).toThrow('not shared');

  const exchange = { accorMembershipNumber: '77', points: 600 };
  expect(convertPoints(exchange, tier1, world)).toEqual({ success: true });
  // After the first exchange 440 points are left, fewer than the 600 requested.
  expect(convertPoints(exchange, tier1, world)).toEqual({ success: false });
  expect(getRewardPoints(ledgerOf(tier1, world))).toBe(440);
});

test('a past trip can be claimed once, and is pending', () => {
  const world = new World();
  const claim = { bookingReference: 'PST001' };
  expect(claimPoints(claim, tier1, world)).toEqual({ success: true });
  expect(claimPoints(claim, tier1, world)).toEqual({ success: false });
  // The balance is still that of the sample, because a pending entry has no points.
  expect(getRewardPoints(ledgerOf(tier1, world))).toBe(1240);
  expect(ledgerOf(tier1, world).at(-1)).toMatchObject({ bookingReference: 'PST001' });
});

test('a customer joins once, and starts without points', () => {
  const world = new World();
  // `joinClub` writes to the profile. The copy keeps the shared sample outside the club.
  const customer = structuredClone(outsideTheClub);
  joinClub(customer, world);
  expect(customer.profile?.loyalty?.tier?.tierCode).toBe('Tier1');
  expect(ledgerOf(customer, world)).toEqual([]);
  expect(() => joinClub(customer, world)).toThrow('a member already');
});

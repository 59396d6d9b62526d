/*
 * Runs the customer reducer on plain states, without a store or a server. The tests build members
 * with `aMember`, pass them through `updateUser` and look at what the next state keeps, replaces
 * or clears: the tier, the flag for the loyalty service, the loyalty record and the card image.
 */
import { setDigitalCardImageBase64, updateUser } from './actions';
import reducer, { LOYALTY_UNAVAILABLE_ERROR_CODE } from './slice';
import { initialUser } from './state';
import type { Customer } from './state';

/**
 * The membership number defaults to the customer's id, so equal ids mean the same membership
 * unless the third argument says otherwise.
 */
const aMember = (customerId: string, tierCode = 'Tier4', membershipNumber = customerId) =>
  ({
    customerId,
    profile: {
      loyalty: {
        membershipNumber,
        tier: { name: 'Carte', code: tierCode, tierCode, pointsToNextTier: 5 },
      },
    },
  }) as Customer;

const getTier = (customer: Customer, shouldSwitchAltura: boolean) =>
  reducer(initialUser, updateUser({ data: customer, shouldSwitchAltura })).account?.profile?.loyalty
    ?.tier;

test('under the new programme the fourth tier shows as the fifth, with its own points', () => {
  const member = aMember('ada');
  expect(getTier(member, true)).toEqual({
    name: 'Altura',
    code: 'Tier5',
    tierCode: 'Tier5',
    pointsToNextTier: 5,
  });
  // The object handed in must still say `Tier4` afterwards, so the switch may not be written into
  // it.
  expect(member).toEqual(aMember('ada'));
  expect(getTier(member, false)).toMatchObject({ name: 'Carte', tierCode: 'Tier4' });
  expect(getTier(aMember('ada', 'Tier3'), true)).toMatchObject({
    name: 'Carte',
    tierCode: 'Tier3',
  });
});

test.each([
  [undefined, false],
  [[], false],
  [['OTHER'], false],
  [['OTHER', LOYALTY_UNAVAILABLE_ERROR_CODE], true],
])('the error codes %j mean that the loyalty service is down: %s', (error, isUnavailable) => {
  // Starts from the opposite flag, so a reducer that leaves it alone fails in each row.
  const before = { ...initialUser, isLoyaltyServiceUnavailable: !isUnavailable };
  const after = reducer(before, updateUser({ data: aMember('ada'), error }));
  expect(after.isLoyaltyServiceUnavailable).toBe(isUnavailable);
});

test('while the loyalty service is down, a member stays a member, and another customer isn’t one', () => {
  // The changed `email` proves that the other fields are still taken over while the loyalty record
  // is kept.
  const answer = (customerId: string) =>
    updateUser({
      data: { ...aMember(customerId), email: 'new', profile: { loyalty: null } } as Customer,
      error: [LOYALTY_UNAVAILABLE_ERROR_CODE],
    });
  const signedIn = reducer(initialUser, updateUser({ data: aMember('ada') }));
  const member = aMember('ada').profile?.loyalty;
  expect(reducer(signedIn, answer('ada')).account).toMatchObject({
    email: 'new',
    profile: { loyalty: member },
  });
  expect(reducer(signedIn, answer('ben')).account?.profile?.loyalty).toBeNull();

  // Without the error code a null record means what it says, so the membership goes.
  const hasLeft = updateUser({
    data: { ...aMember('ada'), profile: { loyalty: null } } as Customer,
  });
  expect(reducer(signedIn, hasLeft).account?.profile?.loyalty).toBeNull();
});

// The last row keeps the customer's id but has another membership number, and the old card must
// not outlive the old number.
test.each([
  ['stays through a refetch', aMember('ada'), 'card of ada'],
  ['goes with the sign-out', null, null],
  ['goes when another customer signs in', aMember('ben'), null],
  ['goes when she has joined the club again', aMember('ada', 'Tier1', 'new'), null],
])('the membership card %s', (_, next, card) => {
  const signedIn = reducer(initialUser, updateUser({ data: aMember('ada') }));
  const withCard = reducer(signedIn, setDigitalCardImageBase64('card of ada'));
  expect(reducer(withCard, updateUser({ data: next })).digitalCardImageBase64).toBe(card);
});

import { setDigitalCardImageBase64, updateUser } from './actions';
import reducer, { LOYALTY_UNAVAILABLE_ERROR_CODE } from './slice';
import { initialUser } from './state';
import type { Customer } from './state';

const aMember = (customerId: string, tierCode = 'Tier4') =>
  ({
    customerId,
    profile: {
      loyalty: { tier: { name: 'Carte', code: tierCode, tierCode, pointsToNextTier: 5 } },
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
  const before = { ...initialUser, isLoyaltyServiceUnavailable: !isUnavailable };
  const after = reducer(before, updateUser({ data: aMember('ada'), error }));
  expect(after.isLoyaltyServiceUnavailable).toBe(isUnavailable);
});

test.each([
  ['stays through a refetch', aMember('ada'), 'card of ada'],
  ['goes with the sign-out', null, null],
  ['goes when another customer signs in', aMember('ben'), null],
])('the membership card %s', (_, next, card) => {
  const signedIn = reducer(initialUser, updateUser({ data: aMember('ada') }));
  const withCard = reducer(signedIn, setDigitalCardImageBase64('card of ada'));
  expect(reducer(withCard, updateUser({ data: next })).digitalCardImageBase64).toBe(card);
});

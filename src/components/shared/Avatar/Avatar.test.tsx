/*
 * Checks the avatar's initials, its colours by tier, and the refresh of the customer when a screen
 * appears. Navigation and the request are replaced by mocks, so a test makes the screen appear by
 * calling `mockAppear`.
 */
import { render, screen } from '@testing-library/react-native';

import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import { Colours } from '@/components/shared/tokens';
import { refetchCustomer } from '@/data/customer/refetchCustomer';

import { sampleCustomers } from '../../../../simulator/samples/customers';
import { Avatar, getAvatarInitials } from './Avatar';

jest.mock('@/data/customer/refetchCustomer', () => ({ refetchCustomer: jest.fn() }));

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outside variables only if
 * their names begin with "mock".
 */
let mockAppear = () => {};
jest.mock('@/core/navigation/visibility', () => ({
  // Keeps the callback of the latest render, so `mockAppear` acts on the account drawn last.
  useDidAppear: (tell: () => void) => {
    mockAppear = tell;
  },
}));

const { Core, Greyscale, Shades } = Colours;

// Letters keep their case, and one missing name is enough for the question mark. Only a missing
// account has no initials at all.
test.each([
  [{ firstName: 'Claire', lastName: 'Brandt' }, 'CB'],
  [{ firstName: 'claire', lastName: 'brandt' }, 'cb'],
  [{ firstName: '', lastName: 'Brandt' }, '?'],
  [{ firstName: 'Claire', lastName: null }, '?'],
  [null, undefined],
])('the initials of %j are %p', (account, initials) => {
  expect(getAvatarInitials(account)).toBe(initials);
});

// `toBe` asks for the very same object, not just equal colours.
test.each([undefined, null, '', 'Tier9'])('the tier %p has the colours of the first', code => {
  expect(getLoyaltyColours(code)).toBe(getLoyaltyColours('Tier1'));
});

const { tier2, tier3, loyaltyUnavailable } = sampleCustomers;

// A customer without a membership gets the fill of the first tier, not the white of the "default"
// variant.
test.each([
  ['the second tier', tier2, Shades.PlumShade30, Greyscale.White],
  ['the third tier', tier3, Core.CoreCream, Core.CoreNavy],
  ['no membership', loyaltyUnavailable, Core.CoreBlue, Greyscale.White],
])('a customer of %s', (_, account, backgroundColor, color) => {
  render(<Avatar account={account} size="sm" />);
  expect(screen.getByTestId('avatar')).toHaveStyle({ backgroundColor, width: 32 });
  expect(screen.getByTestId('corvantaText')).toHaveStyle({ color });
});

test('refreshes the customer whenever its screen appears, as long as there is one', () => {
  render(<Avatar account={tier2} size="sm" />);
  mockAppear();
  mockAppear();
  expect(refetchCustomer).toHaveBeenCalledTimes(2);
  expect(refetchCustomer).toHaveBeenCalledWith({ onlyWithoutErrors: true });

  // After this render the stored callback sees no account, so the third appearance leaves the
  // count at two.
  screen.rerender(<Avatar account={null} size="sm" />);
  mockAppear();
  expect(refetchCustomer).toHaveBeenCalledTimes(2);
  expect(screen.queryByTestId('avatar')).toBeNull();
});

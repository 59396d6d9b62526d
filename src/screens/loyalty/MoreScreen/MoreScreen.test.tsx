/*
 * Tests the loyalty part of the More screen on a simulated phone, from joining the club to the
 * points of a top member. The screen is opened as a guest before each test, and signing in happens
 * afterwards, so the tests also cover the screen's reaction to a changing account. Results are
 * checked on the screen, and in the store where the moment of the update matters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { MoreScreen } from '@/core/navigation/names';
import { updateUser } from '@/data/customer/actions';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { authenticateUser, logout } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import type { SampleCustomerName } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const phone = aPhone();

beforeEach(async () => {
  logout();
  await phone.show({ stack: [{ name: MoreScreen }] });
});

/**
 * Wrapped in act because the screen is already mounted and renders again when the customer
 * arrives.
 */
const signIn = (name: SampleCustomerName) =>
  act(async () => {
    await authenticateUser(sampleCustomers[name].email, SAMPLE_PASSWORD);
    await refetchCustomer();
  });

/**
 * The async act also lets promises started by the press settle before the test goes on, as far as
 * they can without waiting for timers.
 */
const press = (testId: string) => act(async () => fireEvent.press(screen.getByTestId(testId)));
const getLoyalty = () => phone.store.getState().user.account?.profile?.loyalty;

test('a failed attempt to join closes the sheet, and a new member is shown once it is closed', async () => {
  await signIn('outsideTheClub');
  // Only the first attempt to create the loyalty account is dropped, so the second one in this
  // test goes through.
  await phone.server.change({
    faults: [{ operation: 'createIdentityLoyaltyAccount', times: 1, kind: 'drop' }],
  });
  await press('button-action-registerButton');
  await press('ageContent-checkbox');
  await press('button-action-submit');
  await screen.findByText(/^Sorry, this option is temporarily unavailable/);
  // The message can appear before the sheet has gone, so its disappearance is awaited separately.
  await waitFor(() => expect(screen.queryByTestId('ageContent-checkbox')).not.toBeOnTheScreen());

  await press('button-action-registerButton');
  // The sheet starts afresh when it is opened again, and the age has to be confirmed once more.
  expect(screen.getByRole('checkbox')).not.toBeChecked();
  await press('ageContent-checkbox');
  await press('button-action-submit');
  await screen.findByText('You have joined our reward programme');
  // The server has accepted the member, but the store must not know yet. Otherwise the screen
  // would change behind the open success message.
  expect(getLoyalty()).toBeNull();

  await press('button-action-success');
  // Closing the sheet brings the new tier into the store, and with it the register button goes.
  await waitFor(() => expect(getLoyalty()?.tier?.tierCode).toBe('Tier1'));
  expect(screen.queryByTestId('button-action-registerButton')).toBeNull();
});

test('members see their points, and the highest tier has no levels to open', async () => {
  await signIn('tier5');
  expect(screen.getByTestId('corvantaText-rewardPoints_points')).toHaveTextContent('550');
  await press('statusPoints_button');
  // The press on the status points must leave the same screen in front, while the one on the
  // reward points opens the next.
  expect(phone.shown.at(-1)?.componentName).toBe(MoreScreen);
  await press('rewardPoints_button');
  await waitFor(() => expect(phone.shown.at(-1)?.componentName).toBe('RewardPointsScreen'));
});

test('without the loyalty service only the name is shown', async () => {
  await signIn('tier1');
  const data = phone.store.getState().user.account;
  act(() => {
    // The account data stays as it was and only the error is added, so it is the error that hides
    // both the points and the offer to join.
    phone.store.dispatch(updateUser({ data, error: ['LOYALTY_UNAVAILABLE_ERROR'] }));
  });
  expect(screen.getByTestId('userAvatar-userName')).toHaveTextContent(/Nora Whitcombe/);
  expect(screen.queryByTestId('rewardPoints_button')).toBeNull();
  expect(screen.queryByTestId('button-action-registerButton')).toBeNull();
});

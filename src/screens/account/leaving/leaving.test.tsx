/*
 * Runs the three leaving screens against a simulated server, from the typed password to the
 * message at the end. It covers wrong passwords, going back at different moments, guests, an
 * address changed elsewhere, and joining again after leaving. `open` signs in and fills the store,
 * and `confirm` types a password and presses the button. Each test ends with a logout, so that no
 * session reaches the next one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import {
  AccountOptionsScreen,
  DeleteAccountScreen,
  LeaveLoyaltyScreen,
  StopEarningRewardPointsScreen,
} from '@/core/navigation/names';
import { push } from '@/core/navigation/navigator';
import type { Screen } from '@/core/navigation/navigator';
import { setDigitalCardImageBase64, updateUser } from '@/data/customer/actions';
import { logIn, logout } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';
import { letSheetClose } from '../../../../tests/letSheetClose';

const { tier2 } = sampleCustomers;
const phone = aPhone();
afterEach(logout);

/**
 * Signing in and filling the store come before the screen is shown, because the form takes the
 * address from the store.
 */
async function open(...stack: Screen[]) {
  await logIn({ email: tier2.email, password: SAMPLE_PASSWORD });
  phone.store.dispatch(updateUser({ data: tier2 }));
  // A known value, so that a test can tell a card that was kept from one that was removed.
  phone.store.dispatch(setDigitalCardImageBase64('card'));
  await phone.show({ stack });
}

async function confirm(password = SAMPLE_PASSWORD) {
  fireEvent.changeText(screen.getByTestId('input-password'), password);
  await act(async () => fireEvent.press(screen.getByTestId('button-action-leave')));
}

test.each([
  [StopEarningRewardPointsScreen, 'keeps her card', 'card'],
  [LeaveLoyaltyScreen, 'loses it', null],
] as const)('%s: a member %s', async (name, _, card) => {
  // The sheet's button marks the end of the whole process, so the store is read only after the
  // membership has been renewed.
  await open({ name });
  await confirm();
  await screen.findByText('Back to account options');

  expect(phone.store.getState().user.digitalCardImageBase64).toBe(card);
});

test.each([StopEarningRewardPointsScreen, LeaveLoyaltyScreen, DeleteAccountScreen] as const)(
  '%s: each wrong password is said once',
  async name => {
    // Spying again on the same method can return the earlier spy with its calls, which would spoil
    // the counts below.
    const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
    await open({ name });
    // The count must go from 1 to 2. It would stay at 1 if the form didn't withdraw the first
    // refusal before checking again.
    for (const times of [1, 2]) {
      await confirm('wrong');
      await waitFor(() => expect(announce).toHaveBeenCalledTimes(times));
      // Exactly one match, so the text isn't shown both on the field and in a notice.
      expect(screen.getAllByText('Your password is incorrect.')).toHaveLength(1);
    }
    expect(announce).toHaveBeenCalledWith('Your password is incorrect.');
  },
);

test('a password that is taken out again is missed at once', async () => {
  await open({ name: LeaveLoyaltyScreen });
  // The letter comes first, so that the second change empties the field. No button is pressed, so
  // the message has to come from the change itself.
  for (const text of ['L', ''])
    await act(async () => fireEvent.changeText(screen.getByTestId('input-password'), text));
  expect(screen.getByText('Please enter your password.')).toBeTruthy();
});

test.each([
  [DeleteAccountScreen, 'DELETECUSTOMER', 'Your account has been deleted'],
  [LeaveLoyaltyScreen, 'closeIdentityLoyaltyAccount', 'You have left our rewards programme'],
] as const)('%s: going back stops it, unless it was sent', async (name, operation, told) => {
  // Holds one request at the server, goes back while it waits and then releases it. The password
  // field must be gone at the end, which shows that the form has closed.
  const leaveDuring = async (held: string) => {
    await phone.server.change({ faults: [{ operation: held, kind: 'hold', times: 1 }] });
    await confirm();
    await phone.server.waitForHeld();
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Go back' })));
    await phone.server.letGo();
    await waitFor(() => expect(screen.queryByTestId('input-password')).not.toBeOnTheScreen());
  };
  await open({ name: AccountOptionsScreen }, { name });
  // Here the password check is still under way, so the request that would end the account or
  // membership must never be sent.
  await leaveDuring('RespondToAuthChallenge');
  expect(await phone.server.getRequests()).not.toContain(operation);

  // The first round has closed the form, so it is pushed again on top of the screen shown last.
  await act(() => push(phone.shown.at(-1)?.componentId ?? '', { name }));
  // This time the request itself is held. It can't be taken back, so its success must be told
  // although the form is closed.
  await leaveDuring(operation);
  await screen.findByText(told);
});

test('a guest, whom a link has brought here, isn’t told that an account was deleted', async () => {
  await phone.show({ stack: [{ name: DeleteAccountScreen }] });
  await confirm();
  await screen.findByText("Sorry, we don't recognise that username or password.");
  // Still the one screen, so the unknown user wasn't mistaken for a deleted account.
  expect(phone.shown.map(({ componentName }) => componentName)).toEqual([DeleteAccountScreen]);
});

test('an address that has changed elsewhere is no deleted account', async () => {
  await open({ name: StopEarningRewardPointsScreen });
  // Only the store gets the former address, while the server keeps the real one. The first sign-in
  // therefore finds no user, and the form has to fetch the customer and try again.
  act(
    () =>
      void phone.store.dispatch(updateUser({ data: { ...tier2, email: 'former@example.com' } })),
  );
  await confirm();
  await screen.findByText('You are no longer earning Reward points');
  // The renewed address has replaced the former one in the store.
  expect(phone.store.getState().user.account?.email).toBe(tier2.email);
});

test('whoever has joined the club and left it can join again on the same screen', async () => {
  const { outsideTheClub } = sampleCustomers;
  await logIn({ email: outsideTheClub.email, password: SAMPLE_PASSWORD });
  phone.store.dispatch(updateUser({ data: outsideTheClub }));
  await phone.show({ stack: [{ name: AccountOptionsScreen }] });
  // Looks the button up anew for each press, since it may appear only after the step before.
  const press = async (name: string) => {
    const button = await screen.findByRole('button', { name });
    await act(async () => fireEvent.press(button));
  };

  await press('Join for free');
  fireEvent.press(await screen.findByRole('checkbox'));
  await press('Join now');
  await screen.findByText('You have joined our reward programme');
  await press('Close');
  await letSheetClose();
  // Waits until the store knows the membership, or the next step would reset a state that hasn't
  // arrived yet.
  await waitFor(() =>
    expect(phone.store.getState().user.account?.profile?.loyalty?.tier).toBeTruthy(),
  );
  // Puts the customer outside the club again while the screen stays open, so anything it kept from
  // the first joining would show now.
  await act(async () => phone.store.dispatch(updateUser({ data: outsideTheClub })));
  await press('Join for free');
  expect(await screen.findByRole('button', { name: 'Join now' })).toBeTruthy();
});

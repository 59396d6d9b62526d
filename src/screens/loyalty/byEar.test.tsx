/*
 * Checks what a screen reader is told on the loyalty screens, by spying on
 * announceForAccessibility. Each test logs a sample customer in through open, presses buttons by
 * their accessible name and compares the full list of announcements so far. Since whole lists are
 * compared, a missing message fails a test just as a doubled one does.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import {
  AccountOptionsScreen,
  PartnerOffersScreen,
  ShareYourPointsScreen,
} from '@/core/navigation/names';
import type { ScreenName } from '@/core/navigation/names';
import { toUncheckedScreen } from '@/core/navigation/navigator';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { logIn } from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../simulator/samples/customers';
import { aPhone } from '../../../tests/aPhone';

const phone = aPhone();

/**
 * One spy serves all tests, so its calls pile up until open clears them.
 */
const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');

/**
 * Waits for the button to appear, then presses it inside an async act, so that state updates that
 * follow at once are done before the test goes on.
 */
const press = async (name: string) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
};

/**
 * The order matters: the customer is logged in and fetched before the screen is shown, and the spy
 * is cleared last, so that announcements made while opening don't count.
 */
async function open(name: ScreenName, { email }: { email: string } = sampleCustomers.tier1) {
  await logIn({ email, password: SAMPLE_PASSWORD });
  await refetchCustomer();
  await phone.show({ stack: [toUncheckedScreen({ name })] });
  announce.mockClear();
}

/**
 * Flattens the argument lists of the calls into one list of messages, oldest first.
 */
const getSaid = () => announce.mock.calls.flat();

test('each press on "Join now" is answered', async () => {
  await open(AccountOptionsScreen, sampleCustomers.outsideTheClub);
  await press('Join for free');
  const refusal = 'You must confirm your age';
  await press('Join now');
  await waitFor(() => expect(getSaid()).toEqual([refusal]));
  await press('Join now');
  // The same refusal has to be heard a second time, although its text hasn't changed.
  await waitFor(() => expect(getSaid()).toEqual([refusal, refusal]));
  fireEvent.press(screen.getByRole('checkbox'));
  await press('Join now');
  const success = expect.stringContaining('You have joined our reward programme.');
  await waitFor(() => expect(getSaid()).toEqual([refusal, refusal, success]));
});

test('each press on "Send points" without a right number is answered', async () => {
  await open(ShareYourPointsScreen);
  const refusal = 'Please double check the Club Corvanta number';
  await press('Send points');
  await press('Send points');
  // Compared without waiting, so both refusals must have been announced by the time the presses
  // are done.
  expect(getSaid()).toEqual([refusal, refusal]);
});

test('the outcome of an exchange of points is read out once', async () => {
  await open(PartnerOffersScreen);
  await press('Exchange points');
  fireEvent.changeText(await screen.findByTestId('input-accorNumber'), '123');
  await press('Convert Club Corvanta points');
  const success = expect.stringContaining('Success. Your Club Corvanta points have been converted');
  await waitFor(() => expect(getSaid()).toEqual([success]));
});

/*
 * Tries the sharing of points from the rules for amounts and numbers up to the whole form against
 * a simulated server. Small helpers log in, choose an amount, type a number and send, and the
 * count of requests shows whether points really went out. The later tests are about what could
 * mislead a member: a refresh that fails, a second press, and an outcome that arrives behind
 * another screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { CookiePolicyScreen, ShareYourPointsScreen } from '@/core/navigation/names';
import { dismissModal, showModal } from '@/core/navigation/navigator';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { logIn } from '@/data/identity';
import { ValueList } from '@/platform/valuePicker';

import type { Fault } from '../../../../simulator/faults';
import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';
import { getTransferablePointsList, isMembershipNumber } from './shareForm';

const phone = aPhone();

const { tier1, passHolder } = sampleCustomers;
const FRIEND = '40118271';

/**
 * Loads the customer before the form appears, because the form takes its list of amounts from the
 * balance at its first drawing.
 */
async function open({ email }: { email: string } = tier1) {
  await logIn({ email, password: SAMPLE_PASSWORD });
  await refetchCustomer();
  await phone.show({ stack: [{ name: ShareYourPointsScreen }] });
}

/**
 * The picker has to be opened by the first press before its list can be found. The amount is then
 * handed straight to the list's handler.
 */
async function choose(amount: number) {
  await act(async () => fireEvent.press(screen.getByTestId(/^selectionPicker-/)));
  await act(async () => screen.UNSAFE_getByType(ValueList).props.onValueChange(amount));
}

const typeNumber = (digits: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(/^Recipient/), digits));

const send = () =>
  act(async () => fireEvent.press(screen.getByRole('button', { name: 'Send points' })));

/**
 * Counts what reached the server, whatever the screen says.
 */
const countShares = async () =>
  (await phone.server.getRequests()).filter(name => name === 'shareIdentityPoints').length;

// Amounts go up in steps of 100 and end at the last full hundred: 250 gives 100 and 200. A balance
// of 0 still offers 100.
test.each([
  [0, 1],
  [250, 2],
  [3001, 30],
])('with %i points, %i amounts are offered', (balance, count) => {
  // One entry more than there are amounts to give.
  expect(getTransferablePointsList(balance)).toHaveLength(count + 1);
  expect(getTransferablePointsList(balance).at(-1)).toEqual({
    text: String(count * 100),
    value: count * 100,
  });
});

// One digit too few, one too many, a space and a letter: the number has to be exactly eight
// digits.
test.each(['1234567', '123456789', '1234 678', '1234567a'])('%j is no member’s number', typed =>
  expect(isMembershipNumber(typed)).toBe(false),
);

test('nothing is sent without an amount, or with more points than there are', async () => {
  await open(passHolder);
  await typeNumber(FRIEND);
  await send();
  expect(screen.getByText('How many points would you like to give?')).toBeTruthy();
  // The smallest amount on offer, and still more than this member has.
  await choose(100);
  await send();
  expect(screen.getByText("You don't have enough points right now.")).toBeTruthy();
  expect(await countShares()).toBe(0);
});

test('a refusal is explained, and what was typed stays', async () => {
  await open();
  await choose(200);
  await typeNumber('40118263');
  await send();
  expect(await screen.findByText('Please double check the Club Corvanta number')).toBeTruthy();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Try again' })));
  // The form stays in place after a failure, so the number can be corrected instead of typed
  // again.
  expect(screen.getByLabelText(/^Recipient/).props.value).toBe('40118263');
});

test('points that have been sent are never reported as failed, and are sent once', async () => {
  await open();
  await choose(200);
  await typeNumber(FRIEND);
  const refreshFails: Fault = { operation: 'customer', kind: 'answer', answer: { status: 500 } };
  // Set only now, since opening the form needs a customer that loads.
  await phone.server.change({ faults: [refreshFails] });
  const button = screen.getByRole('button', { name: 'Send points' });
  // Both presses share one act, so nothing is redrawn between them and a button disabled by a
  // drawing couldn't stop the second.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(await screen.findByText('Success')).toBeTruthy();
  expect(await countShares()).toBe(1);

  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Ok' })));
  // The success has replaced the form by a new, empty one.
  expect(screen.getByLabelText(/^Recipient/).props.value).toBe('');
  // What is left of the 1240 that she had.
  await act(async () => fireEvent.press(screen.getByTestId(/^selectionPicker-/)));
  // The refresh failed, so the app subtracts by itself: 1240 - 200 = 1040, which offers amounts up
  // to 1000.
  expect(screen.UNSAFE_getByType(ValueList).props.items.at(-1)).toMatchObject({ value: 1000 });
});

test('the outcome waits while another screen is in front, such as a ticket at the gate', async () => {
  await open();
  await choose(200);
  await typeNumber(FRIEND);
  // Keeps the share waiting, which leaves time to put another screen in front.
  await phone.server.change({ faults: [{ operation: 'shareIdentityPoints', kind: 'hold' }] });
  await send();
  await act(() => phone.server.waitForHeld());
  await act(() => showModal({ name: CookiePolicyScreen, id: 'above' }));
  await act(() => phone.server.letGo());
  // 1240 - 200. Once the new balance is there the share is through, so the missing message below
  // isn't just late.
  await waitFor(() =>
    expect(phone.store.getState().user.account?.profile?.loyalty?.points).toBe(1040),
  );
  // Hidden elements are included, as otherwise a message drawn behind the other screen would go
  // unnoticed.
  expect(screen.queryByText('Success', { includeHiddenElements: true })).toBeNull();
  await act(() => dismissModal('above'));
  expect(await screen.findByText('Success')).toBeTruthy();
});

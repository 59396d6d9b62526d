/*
 * Plays exchanges through the whole screen against a simulated server. Each test signs in, loads
 * the customer and shows the screen, and then makes the exchange hang, fail or be refused. What is
 * checked is how the sheet, its form and the balance behave together over closing, reopening and
 * trying again.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { PartnerOffersScreen } from '@/core/navigation/names';
import { patchCustomer, refetchCustomer } from '@/data/customer/refetchCustomer';
import type { Loyalty } from '@/data/customer/state';
import { logIn } from '@/data/identity';
import { ValueList } from '@/platform/valuePicker';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';
import { letSheetClose } from '../../../../tests/letSheetClose';

const phone = aPhone();

/**
 * The asynchronous act lets promises started by the press move on before the test continues.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

test('a sheet that is closed and opened again doesn’t exchange the points twice', async () => {
  await logIn({ email: sampleCustomers.tier2.email, password: SAMPLE_PASSWORD });
  await refetchCustomer();
  await phone.show({ stack: [{ name: PartnerOffersScreen }] });
  // The server keeps this request unanswered until letGo is called, which leaves time to close and
  // reopen the sheet.
  await phone.server.change({ faults: [{ operation: 'convertToAccorPoints', kind: 'hold' }] });

  await press('Exchange points');
  fireEvent.changeText(await screen.findByTestId('input-accorNumber'), '123');
  await press('Convert Club Corvanta points');
  // Makes sure that the request has reached the server before the sheet is closed; otherwise the
  // test might not cover a request in progress.
  await act(() => phone.server.waitForHeld());
  await press('Close');
  await letSheetClose();
  await press('Exchange points');
  expect(await screen.findByTestId('input-accorNumber')).toBeTruthy();
  // AccorModal remembers the running request outside the form, so the reopened form is still
  // loading and has no button of this name to press.
  expect(screen.queryByRole('button', { name: 'Convert Club Corvanta points' })).toBeNull();

  // The sheet is open again when the answer comes, so the outcome takes the place of the form.
  await act(() => phone.server.letGo());
  expect(await screen.findByText(/^Your Club Corvanta points have been converted/)).toBeTruthy();
});

test('a failed exchange is tried again as it was typed, and the next one starts anew', async () => {
  await logIn({ email: sampleCustomers.tier2.email, password: SAMPLE_PASSWORD });
  await refetchCustomer();
  await phone.show({ stack: [{ name: PartnerOffersScreen }] });
  // Only the first request is dropped.
  await phone.server.change({
    faults: [{ operation: 'convertToAccorPoints', kind: 'drop', times: 1 }],
  });
  const getAmount = () => screen.getByRole('combobox', { name: /^Reward points/ });

  await press('Exchange points');
  fireEvent.changeText(await screen.findByTestId('input-accorNumber'), '123');
  await act(async () => fireEvent.press(getAmount()));
  await act(async () => screen.UNSAFE_getByType(ValueList).props.onValueChange('700'));
  fireEvent.press(screen.getByText('Close'));
  await press('Convert Club Corvanta points');
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  // Trying again only clears the outcome. The form's values are held by AccorModal, so the number
  // and the amount are still there.
  expect(screen.getByDisplayValue('123')).toBeTruthy();
  expect(getAmount()).toHaveTextContent(/700/);

  // Closing the sheet is what ends the form: after reopening, the number is empty and the amount
  // is back at its default.
  await press('Close');
  await letSheetClose();
  await press('Exchange points');
  expect(await screen.findByTestId('input-accorNumber')).toHaveDisplayValue('');
  expect(getAmount()).toHaveTextContent(/500/);
});

test('after a refused exchange only the points that are left are offered', async () => {
  await logIn({ email: sampleCustomers.tier1.email, password: SAMPLE_PASSWORD });
  await refetchCustomer();
  await phone.show({ stack: [{ name: PartnerOffersScreen }] });
  const getAmount = () => screen.getByRole('combobox', { name: /^Reward points/ });
  const getAmounts = () => screen.UNSAFE_getByType(ValueList).props;

  await press('Exchange points');
  fireEvent.changeText(await screen.findByTestId('input-accorNumber'), '123');
  // The sheet is still asking for the balance too.
  await act(() => refetchCustomer());
  // She has spent most of them elsewhere since.
  const { profile } = phone.store.getState().user.account ?? {};
  const loyalty = { ...profile?.loyalty, rewardPoints: 3000 } as Loyalty;
  // Changes only the app's copy of the balance. The server keeps its own, so the app offers '2500'
  // although the points aren't there.
  act(() => patchCustomer({ profile: { loyalty } }));
  await act(async () => fireEvent.press(getAmount()));
  await act(async () => getAmounts().onValueChange('2500'));
  fireEvent.press(screen.getByText('Close'));
  await press('Convert Club Corvanta points');
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));

  // The fresh balance arrives some time after the refusal, and only then does the form drop '2500'
  // for its default, hence the waiting.
  await waitFor(() => expect(getAmount()).toHaveTextContent(/^500/));
  await act(async () => fireEvent.press(getAmount()));
  // Amounts rise in steps of 100, so a list that ends at '1200' means a balance from 1200 to 1299
  // and no longer the 3000 set above.
  expect(getAmounts().items.at(-1)).toMatchObject({ value: '1200' });
});

/*
 * Drives the change of an email address end to end: the form, the mailed code, and the places that
 * keep the address. Before each test the same customer is signed in, stored as credentials and put
 * into the store, and the screen is shown on a phone with a simulated server. The tests go through
 * `save` and then mostly `typeCode`, and check the store, the credentials, the server's records or
 * the visible text. Several of them change the session or hold the server's answer between those
 * two steps.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ChangeEmailScreen, CookiePolicyScreen } from '@/core/navigation/names';
import { dismissModal, showModal } from '@/core/navigation/navigator';
import { updateUser } from '@/data/customer/actions';
import { signOut } from '@/data/customer/logoutUser';
import {
  getUserCredentials,
  getUserToken,
  logIn,
  logout,
  setUserCredentials,
} from '@/data/identity';

import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { aPhone } from '../../../../tests/aPhone';

const { tier1, tier2 } = sampleCustomers;
const credentials = { email: tier1.email, password: SAMPLE_PASSWORD };
const phone = aPhone();

// The session, the stored credentials and the store's account each hold the address, so all three
// are filled before the screen appears and reads it.
beforeEach(async () => {
  await logIn(credentials);
  await setUserCredentials(credentials);
  phone.store.dispatch(updateUser({ data: tier1 }));
  await phone.show({ stack: [{ name: ChangeEmailScreen }] });
});
afterEach(logout);

/**
 * The async `act` lets the promises that a press starts run on before the test continues.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

async function save(email: string) {
  fireEvent.changeText(screen.getByLabelText(/^New email/), email);
  fireEvent.changeText(screen.getByLabelText(/^Current password/), SAMPLE_PASSWORD);
  await press('Save');
}

/**
 * Needs a `save` before it, which opens the sheet and makes the server record a mail.
 */
async function typeCode() {
  await screen.findByText('Verify it’s you');
  // Takes the code of the first mail on record, so it suits tests in which one mail was sent.
  const [code] = (await phone.server.getRecords())
    .filter(({ service }) => service === 'mail')
    .map(({ data }) => (data as { code: string }).code);
  fireEvent.changeText(screen.getByTestId('code-field-code'), code);
  await press('Verify');
}

test('empty and malformed fields say what is missing, and nothing is sent', async () => {
  await press('Save');
  await screen.findByText('Please enter your email address.');
  expect(screen.getByText('Please enter your password.')).toBeTruthy();

  // With a password filled in, only the address can fail here: "nora" has no @.
  await save('nora');
  await screen.findByText('Please enter a valid email address.');
  expect(await phone.server.getRequests()).not.toContain('UpdateUserAttributes');
});

test('account and stored credentials take the new address after the code', async () => {
  // The trailing blank must be gone from the address that ends up in the store and in the
  // credentials.
  await save('nora@example.org ');
  // Requesting the code alone must not change the account yet.
  expect(phone.store.getState().user.account?.email).toBe(tier1.email);

  await typeCode();
  await waitFor(() => expect(phone.store.getState().user.account?.email).toBe('nora@example.org'));
  // The credentials are written without being awaited by the screen, hence the polling.
  await waitFor(async () =>
    expect(await getUserCredentials()).toEqual({ ...credentials, email: 'nora@example.org' }),
  );
  expect(await getUserToken()).toEqual(expect.any(String));
});

test('a code that was typed halfway stays while a notification’s screen is in front', async () => {
  await save('nora@example.org');
  fireEvent.changeText(await screen.findByTestId('code-field-code'), '204');
  // The modal takes the code field off the screen, so the digits survive only if the form state
  // lives outside the field.
  await act(() => showModal({ name: CookiePolicyScreen, id: 'above' }));
  await waitFor(() => expect(screen.queryByTestId('code-field-code')).toBeNull());
  await act(() => dismissModal('above'));
  expect(await screen.findByTestId('code-field-code')).toHaveDisplayValue('204');
});

test('impatient presses send one more code, since only the newest is valid', async () => {
  await save('nora@example.org');
  const sendAgain = await screen.findByText('Send again');
  // All three presses happen in one go, before React can render a busy state between them.
  await act(async () => [1, 2, 3].forEach(() => fireEvent.press(sendAgain)));
  await screen.findByText('An email has been sent');
  const mails = (await phone.server.getRecords()).filter(({ service }) => service === 'mail');
  // One mail comes from `save` and one from the first press; the other two presses add none.
  expect(mails).toHaveLength(2);
});

test('an address that belongs to somebody else is refused, and the form stays as typed', async () => {
  await save(tier2.email);
  await screen.findByText('These details are already in use.');
  expect(screen.getByLabelText(/^New email/).props.value).toBe(tier2.email);
  expect(screen.queryByText('Verify it’s you')).toBeNull();
});

test('who signs out before the answer is told that only the new address opens the account', async () => {
  await save('nora@example.org');
  // Set after the code was requested, so that only its confirmation is held back.
  await phone.server.change({ faults: [{ operation: 'VerifyUserAttribute', kind: 'hold' }] });
  await typeCode();
  // The confirmation must be under way before the sign-out, or the test would not cover an answer
  // that arrives late.
  await phone.server.waitForHeld();
  await act(() => phone.store.dispatch(signOut()));
  await phone.server.letGo();
  await screen.findByText('Your email has been changed');
  expect(phone.store.getState().user.account).toBeNull();
});

test('somebody who signs in before the answer keeps the own address', async () => {
  await save('nora@example.org');
  await screen.findByText('Verify it’s you');
  // Only the account in the store is replaced; the stored credentials stay those of the first
  // customer and must not be touched by the confirmation.
  act(() => void phone.store.dispatch(updateUser({ data: tier2 })));
  await typeCode();
  await waitFor(async () =>
    expect(await phone.server.getRequests()).toContain('VerifyUserAttribute'),
  );
  expect(phone.store.getState().user.account?.email).toBe(tier2.email);
  expect(await getUserCredentials()).toEqual(credentials);
  // The sheet slides away on a timer, which must not end in another file's tests.
  await waitFor(() => expect(screen.queryByText('Verify it’s you')).not.toBeOnTheScreen());
});

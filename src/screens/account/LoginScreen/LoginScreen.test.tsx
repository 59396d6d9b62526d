/*
 * Drives the login screen on a simulated phone and follows a sign-in from the typed text to the
 * store, the saved credentials and the screens shown. Before each test the last session is removed
 * and the screen is opened with `premiumPass`; two tests push it again without that property, as a
 * tab would. `play` sets how the server misbehaves, and `submit` or `signIn` then fills in and
 * sends the form.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { LoginScreen } from '@/core/navigation/names';
import { push } from '@/core/navigation/navigator';
import { deleteUserCredentials, getUserCredentials, getUserToken, logout } from '@/data/identity';

import type { Fault } from '../../../../simulator/faults';
import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { refusals } from '../../../../simulator/userPool/refusals';
import { aPhone } from '../../../../tests/aPhone';

const { email } = sampleCustomers.tier2;
const onEnablePremiumPass = jest.fn();

const phone = aPhone();

beforeEach(async () => {
  onEnablePremiumPass.mockClear();
  // Must come before the screen is shown, or a session and credentials left by the test before
  // would decide what the next one sees.
  logout();
  await deleteUserCredentials();
  const passProps = { premiumPass: true, onEnablePremiumPass };
  await phone.show({ stack: [{ name: LoginScreen, passProps }] });
});

const play = (...faults: Fault[]) => phone.server.change({ faults });

/**
 * Types only into the fields that are given and leaves the others as they are. The press is
 * awaited within `act`, so that the updates it starts are applied before the test goes on.
 */
async function submit(typed: { email?: string; password?: string }) {
  if (typed.email) fireEvent.changeText(screen.getByLabelText('Email'), typed.email);
  if (typed.password) fireEvent.changeText(screen.getByLabelText('Password'), typed.password);
  await act(async () => fireEvent.press(screen.getByTestId('button-action-login')));
}

const signIn = () => submit({ email, password: SAMPLE_PASSWORD });

test('signing in loads the account’s data before it reports back', async () => {
  // Keyboards add a blank to what they suggest.
  await submit({ email: `${email} `, password: SAMPLE_PASSWORD });
  // The callback comes after `loadAccount`, so the lists of bookings are in the store by now. The
  // card's image may still be on its way, hence the separate wait for it below.
  await waitFor(() => expect(onEnablePremiumPass).toHaveBeenCalledWith(true));

  const { user, bookingsVireo } = phone.store.getState();
  // The blank that was typed after the address is gone, both here and in the saved credentials.
  expect(user.account?.email).toBe(email);
  expect(await getUserCredentials()).toEqual({ email, password: SAMPLE_PASSWORD });
  expect(Object.keys(bookingsVireo.upcoming.bookings)).not.toHaveLength(0);
  const requests = await phone.server.getRequests();
  // `loadAccount` asks once for the upcoming and once for the past bookings.
  expect(requests.filter(name => name === 'identityBookings')).toHaveLength(2);
  await waitFor(() => expect(phone.store.getState().user.digitalCardImageBase64).toBeTruthy());
});

test('one request that fails after the sign-in keeps no trip away', async () => {
  // `times: 1` drops a single request, so the second try can still bring the details.
  await play({ kind: 'drop', operation: 'bookingLogin', times: 1 });
  await signIn();
  await waitFor(() => {
    const bookings = Object.values(phone.store.getState().bookingsVireo.upcoming.bookings);
    expect(bookings.map(({ details }) => Boolean(details))).toEqual([true, true, true]);
  });
});

test('invalid input shows an error below its field until it is corrected, and nothing is sent', async () => {
  // The password stays empty, so both fields have an error to show.
  await submit({ email: 'nobody' });
  await screen.findByText('Invalid email format');
  expect(screen.getByText('Please enter your password.')).toBeTruthy();
  expect(await phone.server.getRequests()).not.toContain('InitiateAuth');

  // The pattern asks only that the label begins with 'Email', so text added after it does no harm.
  fireEvent.changeText(screen.getByLabelText(/^Email/), email);
  await waitFor(() => expect(screen.queryByText('Invalid email format')).not.toBeOnTheScreen());
});

test('the form closes with the password in it, on whichever tab it was opened', async () => {
  // Remembers the screen that was there before the push, to which the phone must return once the
  // form has closed.
  const [below] = phone.shown;
  // Pushed without `premiumPass`, so the form closes right after the sign-in and before the
  // account's data is loaded.
  await act(() => push(below?.componentId ?? '', { name: LoginScreen }));
  await signIn();
  await waitFor(() => expect(phone.shown.at(-1)).toEqual(below));
});

test('whoever has left the form reads that she needs a new password where she is', async () => {
  const [below] = phone.shown;
  await act(() => push(below?.componentId ?? '', { name: LoginScreen }));
  const operation = 'InitiateAuth';
  // The answer is held until `letGo`, which leaves time to go back before the refusal arrives.
  await play(
    { kind: 'hold', operation },
    { kind: 'answer', operation, answer: refusals.resetRequired },
  );
  await signIn();
  await phone.server.waitForHeld();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Go back' })));
  await waitFor(() => expect(phone.shown.at(-1)).toEqual(below));
  await phone.server.letGo();
  await screen.findByText('To access your Corvanta account you’ll need to set a new password.');
});

/**
 * Lets the identity service answer with this body, which has the shape of a GraphQL response:
 * `data` and, where there is a reason, `errors`.
 */
const answered = (body: object): Fault => ({
  kind: 'answer',
  service: 'identity',
  answer: { body: JSON.stringify(body) },
});
const SERVICE_ERROR = 'Sorry, something went wrong. Please try again later.';

// Each row has a name, the fault to play and the text that must appear. In the first two the pool
// accepts the password and only the customer is missing, so a session that has already begun must
// be undone.
test.each<[string, Fault, string]>([
  ['no customer, without a reason', answered({ data: { customer: null } }), SERVICE_ERROR],
  [
    'no customer, with a reason',
    answered({
      data: { customer: null },
      errors: [{ message: 'x', extensions: { code: 'CUSTOMER_PROFILE_MISMATCH_ERROR' } }],
    }),
    "(CODE: 'PROFILE_MISMATCH')",
  ],
  ['no answer of the pool', { kind: 'drop', service: 'userPool' }, SERVICE_ERROR],
])('after %s nobody is signed in, and the form can be sent again', async (_, fault, text) => {
  await play(fault);
  await signIn();
  await screen.findByText(text);
  expect(phone.store.getState().user.account).toBeNull();
  expect(await getUserCredentials()).toBeNull();
  expect(await getUserToken()).toBeUndefined();
  // `busy: false` shows that the button has stopped loading, so the form can be sent again.
  expect(screen.getByRole('button', { name: 'Log in', busy: false })).toBeTruthy();
  expect(onEnablePremiumPass).not.toHaveBeenCalled();
});

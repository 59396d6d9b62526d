import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { NavigationHost } from '@/core/navigation/host';
import * as ScreenNames from '@/core/navigation/names';
import { registerComponent, setRoot } from '@/core/navigation/navigator';
import { WithScreenProviders } from '@/core/navigation/registry/WithScreenProviders';
import { bindStore } from '@/core/store/access';
import { createStore } from '@/core/store/store';
import { deleteUserCredentials, getUserCredentials, logout } from '@/data/identity';

import { LoginScreen } from '.';
import type { Fault } from '../../../../simulator/faults';
import { SAMPLE_PASSWORD, sampleCustomers } from '../../../../simulator/samples/customers';
import { serveTests } from '../../../../simulator/testServer';
import type { TestServer } from '../../../../simulator/testServer';

jest.mock('expo-secure-store', () => require('@/platform/keystore/testSecureStore').secureStore);

const { email } = sampleCustomers.tier2;
const onEnablePremiumPass = jest.fn();

let server: TestServer;
let store: ReturnType<typeof createStore>;

beforeAll(async () => {
  server = await serveTests();
});
afterAll(() => server.close());

beforeEach(async () => {
  onEnablePremiumPass.mockClear();
  await server.beginAnew();
  logout();
  await deleteUserCredentials();
  store = createStore();
  bindStore(store);
  registerComponent(
    ScreenNames.LoginScreen,
    () => WithScreenProviders(store, LoginScreen),
    () => LoginScreen,
  );
  render(<NavigationHost splash={null} />);
  const passProps = { premiumPass: true, onEnablePremiumPass };
  await act(() => setRoot({ stack: [{ name: ScreenNames.LoginScreen, passProps }] }));
});

const play = (...faults: Fault[]) => server.change({ faults });

async function submit(typed: { email?: string; password?: string }) {
  if (typed.email) fireEvent.changeText(screen.getByLabelText('Email'), typed.email);
  if (typed.password) fireEvent.changeText(screen.getByLabelText('Password'), typed.password);
  await act(async () => fireEvent.press(screen.getByTestId('button-action-login')));
}

const signIn = () => submit({ email, password: SAMPLE_PASSWORD });

test('a sign-in fills the phone with the account before it reports back', async () => {
  await signIn();
  await waitFor(() => expect(onEnablePremiumPass).toHaveBeenCalledWith(true), { timeout: 10_000 });

  const { user, bookingsVireo } = store.getState();
  expect(user.account?.email).toBe(email);
  expect(await getUserCredentials()).toEqual({ email, password: SAMPLE_PASSWORD });
  expect(Object.keys(bookingsVireo.upcoming.bookings)).not.toHaveLength(0);
  const requests = await server.getRequests();
  expect(requests.filter(name => name === 'identityBookings')).toHaveLength(2);
  await waitFor(() => expect(store.getState().user.digitalCardImageBase64).toBeTruthy());
});

test('what can’t be right is said under its field until it is mended, and the pool is not asked', async () => {
  await submit({ email: 'nobody' });
  await screen.findByText('Invalid email format');
  expect(screen.getByText('Please enter your password.')).toBeTruthy();
  expect(await server.getRequests()).not.toContain('InitiateAuth');

  fireEvent.changeText(screen.getByLabelText(/^Email/), email);
  await waitFor(() => expect(screen.queryByText('Invalid email format')).toBeNull());
});

const answered = (body: object): Fault => ({
  kind: 'answer',
  service: 'identity',
  answer: { body: JSON.stringify(body) },
});
const SERVICE_ERROR = 'Sorry, something went wrong. Please try again later.';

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
])('after %s nothing is stored, and the form can be sent again', async (_, fault, text) => {
  await play(fault);
  await signIn();
  await screen.findByText(text, {}, { timeout: 5000 });
  expect(store.getState().user.account).toBeNull();
  expect(await getUserCredentials()).toBeNull();
  expect(screen.getByRole('button', { name: 'Log in', busy: false })).toBeTruthy();
  expect(onEnablePremiumPass).not.toHaveBeenCalled();
});

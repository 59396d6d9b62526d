/*
 * Runs the sign-in code against a simulated user pool and checks which tokens come back, whether
 * the customer stays signed in, and what is sent or reported. Before each test the server begins
 * anew, the session and the keystore are emptied, and a new store gets the installation's id. A
 * typical test signs in with signIn, moves the clock with later so that tokens expire, and uses
 * play to set how the pool misbehaves. It then compares the token, the account in the store and
 * the server's records. An undefined token alone doesn't mean a sign-out; only a null account
 * does.
 */
import { bindStore } from '@/core/store/access';
import { storeCid } from '@/core/store/slices/app/actions';
import { createStore } from '@/core/store/store';
import { updateUser } from '@/data/customer/actions';
import { logoutUser } from '@/data/customer/logoutUser';
import { keystore } from '@/platform/keystore';
import { forgetAll } from '@/platform/keystore/testSecureStore';

import {
  changePassword,
  getCognitoErrorMessageKey,
  getUserCredentials,
  getUserToken,
  logIn,
  logout,
  refreshSessionFromKeystore,
  setUserCredentials,
  signUp,
  updateCredentials,
} from '.';
import type { Fault } from '../../../simulator/faults';
import { SAMPLE_PASSWORD, sampleCustomers } from '../../../simulator/samples/customers';
import { days, hours } from '../../../simulator/samples/durations';
import { serveTests } from '../../../simulator/testServer';
import type { TestServer } from '../../../simulator/testServer';
import { refusals } from '../../../simulator/userPool/refusals';

const { tier1: nora, tier2: tomas } = sampleCustomers;
const credentials = { email: nora.email, password: SAMPLE_PASSWORD };

let server: TestServer;
let store: ReturnType<typeof createStore>;

beforeAll(async () => {
  server = await serveTests();
});
afterAll(() => server.close());

beforeEach(async () => {
  // Date is faked so that tests can let tokens expire. The functions listed stay real, because the
  // requests to the test server need them to make progress.
  jest.useFakeTimers({
    doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'setTimeout', 'clearTimeout'],
  });
  await server.beginAnew();
  // The modules stay loaded from one test to the next, so the session of the previous test has to
  // be ended here.
  logout();
  forgetAll();
  store = createStore();
  bindStore(store);
  // getKeystoreService stores secrets under this id, so it must be set before a test saves
  // credentials.
  store.dispatch(storeCid('MOB-abcde-fghij'));
});
afterEach(() => jest.useRealTimers());

/**
 * Moves only the clock. No timers fire.
 */
const later = (milliseconds: number) => jest.setSystemTime(Date.now() + milliseconds);
const play = (...faults: Fault[]) => server.change({ faults });
const getCustomer = () => store.getState().user.account;

/**
 * A status of 400 alone is no refusal. This error's code isn't among the REFUSALS, so isRefusal
 * returns false and the customer must stay signed in.
 */
const busy = {
  status: 400,
  body: JSON.stringify({ __type: 'TooManyRequestsException', message: 'Rate exceeded' }),
};

const getReports = async () =>
  (await server.getRecords())
    .filter(({ service }) => service === 'crashReports')
    .map(({ name }) => name);

/**
 * Sets up the three things a signed-in customer has: the session, the stored password for silent
 * sign-ins, and the account in the store. logIn resolves to undefined if another sign-in overtook
 * it, and a test that went on then would check the wrong session.
 */
async function signIn() {
  const tokens = await logIn(credentials);
  if (!tokens) throw new Error('Another sign-in came first');
  await setUserCredentials(credentials);
  store.dispatch(updateUser({ data: nora }));
  await server.change({ scenario: 'everyday' });
  return tokens;
}

test('a session is used until it expires, and then renewed with one request', async () => {
  const { accessToken } = await signIn();
  expect(await getUserToken()).toBe(accessToken);
  expect(await server.getRequests()).toEqual(['InitiateAuth', 'RespondToAuthChallenge']);

  // The sign-in took two requests, so a total of three below means that the renewal took one.
  later(hours(2));
  const renewed = await getUserToken();
  expect(renewed).toEqual(expect.any(String));
  expect(renewed).not.toBe(accessToken);
  expect(await server.getRequests()).toHaveLength(3);
});

describe('when the renewal is refused', () => {
  test('the stored password signs in again in the background', async () => {
    await signIn();
    // After 31 days the renewal is refused too, unlike after the two hours above, so new tokens
    // can only come from the stored password.
    later(days(31));
    expect(await getUserToken()).toEqual(expect.any(String));
    expect(getCustomer()).toEqual(nora);
  });

  test('without a stored password the customer is signed out, with one report', async () => {
    await signIn();
    // Stored as the text 'null', which readCredentials parses back to null, the same result as for
    // a missing entry.
    await setUserCredentials(null as never);
    later(days(31));
    expect(await getUserToken()).toBeUndefined();
    expect(getCustomer()).toBeNull();
    // The second call finds nobody signed in and must not add another report.
    await getUserToken();
    expect(await getReports()).toEqual(['Cognito - refreshSessionFromKeystore returned no tokens']);
  });

  test('after a password change elsewhere the customer is signed out, and the old one tried once', async () => {
    await signIn();
    later(days(31));
    await server.change({ scenario: 'password-changed' });
    // Drops the two requests of signIn, so that the count at the end covers only what follows the
    // password change.
    await server.forgetRecords();
    // Three callers at once must share one silent sign-in. If each tried the old password, the
    // attempts could lock the account.
    const tokens = await Promise.all([getUserToken(), getUserToken(), getUserToken()]);
    expect(tokens).toEqual([undefined, undefined, undefined]);
    expect(getCustomer()).toEqual(nora);

    // The refused password left the account in place. It is this next call that signs the customer
    // out.
    expect(await getUserToken()).toBeUndefined();
    expect(await refreshSessionFromKeystore()).toBeUndefined();
    expect(getCustomer()).toBeNull();
    // Three refused renewals, and one sign-in.
    expect(await server.getRequests()).toHaveLength(4);
  });

  // Neither case says that the password is wrong. For a locked account isRefusal is false because
  // of the message; an unconfirmed address is a refusal, but isPasswordRefused excludes it. The
  // password must therefore stay in the keystore.
  test.each<[string, keyof typeof refusals]>([
    ['the account is locked for a while', 'attemptsExceeded'],
    ['the address isn’t confirmed yet', 'notConfirmed'],
  ])('the stored password is tried again later if %s', async (_, refusal) => {
    await signIn();
    later(days(31));
    const answer = refusals[refusal];
    // Applies once, so the second sign-in below gets the pool's real answer and succeeds only if
    // the password is still stored.
    await play({ kind: 'answer', operation: 'RespondToAuthChallenge', answer, times: 1 });
    expect(await getUserToken()).toBeUndefined();
    expect(getCustomer()).toEqual(nora);
    expect(await refreshSessionFromKeystore()).toHaveProperty('accessToken');
  });
});

// In the last case the renewal does reach the pool and is refused, but the outcome of the silent
// sign-in stays unknown. That isn't enough to sign anybody out either.
test.each<[string, Fault[]]>([
  ['no answer arrives', [{ kind: 'drop', service: 'userPool' }]],
  ['something else answers', [{ kind: 'answer', service: 'userPool', answer: { body: '<html>' } }]],
  ['the pool is busy', [{ kind: 'answer', service: 'userPool', answer: busy }]],
  [
    'the renewal is refused, and no answer to the silent sign-in arrives',
    [{ kind: 'drop', operation: 'RespondToAuthChallenge' }],
  ],
])('nobody is signed out when %s', async (_, faults) => {
  await signIn();
  later(days(31));
  await play(...faults);
  expect(await getUserToken()).toBeUndefined();
  // Asked twice, since a wrongly forgotten password would sign the customer out only on the second
  // call.
  expect(await getUserToken()).toBeUndefined();
  expect(getCustomer()).toEqual(nora);
  expect(await getReports()).toEqual([]);

  // Without arguments this clears the faults. The session must then recover without the customer's
  // help.
  await play();
  expect(await getUserToken()).toEqual(expect.any(String));
});

test('a request to the pool times out after 8 seconds', async () => {
  await signIn();
  later(hours(2));
  await play({ kind: 'silence', service: 'userPool' });
  jest.useRealTimers();
  // This time setTimeout is faked as well, so that the 8 seconds needn't be waited for. Going back
  // to real timers also reset the clock, so the two hours are added again.
  jest.useFakeTimers({ now: Date.now() + hours(2), doNotFake: ['nextTick', 'setImmediate'] });
  const token = getUserToken();
  // Waits until the renewal, the third request after the two of signIn, has reached the server.
  // Advancing the time sooner could miss its timeout.
  while ((await server.getRequests()).length < 3);
  await jest.advanceTimersByTimeAsync(8000);
  expect(await token).toBeUndefined();
  expect(getCustomer()).toEqual(nora);
});

test('a silent sign-in that finishes after the sign-out changes nothing', async () => {
  await signIn();
  // Holds only the silent sign-in's answer. The other customer's sign-in below passes, and the
  // held answer is released after it.
  await play({ kind: 'hold', operation: 'RespondToAuthChallenge', times: 1 });
  const silent = refreshSessionFromKeystore();
  await server.waitForHeld();
  await store.dispatch(logoutUser());
  const tokens = await logIn({ email: tomas.email, password: SAMPLE_PASSWORD });
  await server.letGo();

  expect(await silent).toBeUndefined();
  expect(await getUserToken()).toBe(tokens?.accessToken);
});

describe('another customer who signs in', () => {
  const other = { email: tomas.email, password: SAMPLE_PASSWORD };

  test('replaces the current one only after the pool has accepted the password', async () => {
    const { accessToken } = await signIn();
    await expect(logIn({ ...other, password: 'x' })).rejects.toMatchObject({
      code: 'NotAuthorizedException',
    });
    expect(await getUserToken()).toBe(accessToken);

    const tokens = await logIn(other);
    expect(tokens?.accessToken).toEqual(expect.any(String));
    expect(await getUserToken()).toBe(tokens?.accessToken);
    // The first customer's password must be gone, or a later silent sign-in would bring back the
    // wrong customer. logIn doesn't store the new one; its caller does.
    expect(await getUserCredentials()).toBeNull();
  });

  // Even the late refusal resolves to undefined instead of rejecting, since its sign-in no longer
  // matters.
  test.each<[string, Fault[]]>([
    ['accepted', []],
    ['refused', [{ kind: 'answer', operation: 'RespondToAuthChallenge', answer: { status: 400 } }]],
  ])('isn’t affected by an earlier sign-in that is %s late', async (_, faults) => {
    await play({ kind: 'hold', operation: 'RespondToAuthChallenge', times: 1 }, ...faults);
    const late = logIn(credentials);
    await server.waitForHeld();
    // Clears the faults before the second sign-in, so that they affect only the request already
    // held.
    await play();
    const tokens = await logIn(other);
    await server.letGo();
    expect(await late).toBeUndefined();
    expect(await getUserToken()).toBe(tokens?.accessToken);
  });
});

describe('an account', () => {
  const details = {
    firstName: 'Mira',
    lastName: 'Oakes',
    email: 'mira.oakes@example.com',
    password: 'Copper-Lane-7',
    marketingConsented: false,
  };
  const mira = { email: details.email, password: details.password };

  test('can be used once its e-mail address is confirmed', async () => {
    await signUp(details, 'be-fr', 'fr');
    const [request, mail] = (await server.getRecords()).reverse();
    // The pool takes attributes as text, so the consent false is sent as 'false'.
    expect(JSON.stringify(request)).toContain(
      JSON.stringify([
        { Name: 'given_name', Value: 'Mira' },
        { Name: 'family_name', Value: 'Oakes' },
        { Name: 'custom:marketingConsented', Value: 'false' },
        { Name: 'custom:market', Value: 'be-fr' },
        { Name: 'locale', Value: 'fr' },
      ]),
    );
    await expect(logIn(mira)).rejects.toMatchObject({ code: 'UserNotConfirmedException' });
    // Opening the link from the mail confirms the address. The same sign-in is refused before it
    // and succeeds after it.
    const { link } = { link: '', ...(mail?.data as object) };
    await fetch(link);
    await expect(logIn(mira)).resolves.toHaveProperty('accessToken');
    await expect(signUp(details, 'be-fr', 'fr')).rejects.toMatchObject({
      code: 'UsernameExistsException',
    });
  });

  test('changes its password only if the current one is correct', async () => {
    const change = { currentPassword: SAMPLE_PASSWORD, password: 'Copper-Lane-7' };
    const refused = { code: 'NotAuthorizedException' };
    // Nobody is signed in, so changePassword throws its own error without asking the pool. It has
    // the same code as the pool's refusal of a wrong password.
    await expect(changePassword(change)).rejects.toMatchObject(refused);

    await signIn();
    await expect(changePassword({ ...change, currentPassword: 'x' })).rejects.toMatchObject(
      refused,
    );
    expect(await changePassword(change)).toBe(true);
    // Replaces only the password and keeps the stored address. Without this, the silent sign-in
    // below would use the old password and be refused.
    await updateCredentials({ password: change.password });
    expect(await refreshSessionFromKeystore()).toHaveProperty('accessToken');
    await expect(logIn(credentials)).rejects.toMatchObject(refused);
  });
});

// The message is compared before the code: NotAuthorizedException alone reads as a wrong password,
// but with 'Password attempts exceeded' as too many attempts. Codes without an entry, such as
// UserNotConfirmedException, get the general service error.
test.each([
  [undefined, 'cognito.error.serviceError'],
  [{ code: 'UserNotConfirmedException' }, 'cognito.error.serviceError'],
  [{ code: 'UserNotFoundException' }, 'cognito.error.loginInvalidEmailOrPassword'],
  [{ code: 'NotAuthorizedException' }, 'cognito.error.loginInvalidEmailOrPassword'],
  [
    { code: 'NotAuthorizedException', message: 'Password attempts exceeded' },
    'cognito.error.tooManyLoginAttemptsError',
  ],
  [{ code: 'LimitExceededException' }, 'cognito.error.tooManyLoginAttemptsError'],
  [{ code: 'UsernameExistsException' }, 'cognito.error.userNameExists'],
  [{ code: 'InvalidPasswordException' }, 'password.validation.failed'],
  [{ code: 'CUSTOMER_PROFILE_MISMATCH_ERROR' }, 'cognito.error.profileMismatch'],
])('the error %j reads %s', (error, key) => {
  expect(getCognitoErrorMessageKey(error)).toBe(key);
});

test('credentials that aren’t valid JSON count as missing, and aren’t reported', async () => {
  // Nothing is stored yet, so there is nothing to merge with, and no entry with only a password
  // may appear.
  await updateCredentials({ password: 'new' });
  expect(await getUserCredentials()).toBeNull();
  // The id must match the one set before each test. Under another one the entry wouldn't be found,
  // and null would prove nothing about the parsing.
  await keystore.setItem('userCredentials', 'secret {', 'MOB-abcde-fghij');
  expect(await getUserCredentials()).toBeNull();
  expect(await getReports()).toEqual([]);
});

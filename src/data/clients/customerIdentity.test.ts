/*
 * Runs the app's shared client against a simulated server, to see which requests a refused token
 * leads to. Faults are played on the server, the client is asked for the customer, and the
 * server's records then show the requests and their tokens in order. The session, the stored
 * password and the server are shared by the tests, so all three are set up again before each one.
 */
import { bindStore } from '@/core/store/access';
import { storeCid } from '@/core/store/slices/app/actions';
import { createStore } from '@/core/store/store';
import { CustomerDocument } from '@/data/customer/documents/customerIdentity.generated';
import {
  deleteUserCredentials,
  getUserToken,
  logIn,
  logout,
  setUserCredentials,
} from '@/data/identity';

import { apolloClient, fromCustomerIdentity } from '.';
import { isRecord } from '../../../simulator/exchange';
import type { Fault } from '../../../simulator/faults';
import { SAMPLE_PASSWORD, sampleCustomers } from '../../../simulator/samples/customers';
import { serveTests } from '../../../simulator/testServer';
import type { TestServer } from '../../../simulator/testServer';

const nora = sampleCustomers.tier1;
const credentials = { email: nora.email, password: SAMPLE_PASSWORD };

let server: TestServer;

beforeAll(async () => {
  server = await serveTests();
});
afterAll(() => server.close());

// The order matters: the old session ends before the new sign-in, and the password is stored for
// the silent sign-ins. The records are cleared last, so that they list only the requests of the
// test itself.
beforeEach(async () => {
  await server.beginAnew();
  logout();
  const store = createStore();
  bindStore(store);
  store.dispatch(storeCid('MOB-abcde-fghij'));
  await logIn(credentials);
  await setUserCredentials(credentials);
  await server.forgetRecords();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const ask = () => apolloClient.query({ query: CustomerDocument, ...fromCustomerIdentity });
const play = (...faults: Fault[]) => server.change({ faults });

/**
 * Without `times` the fault stays for every request to the service.
 */
const refused: Fault = { kind: 'answer', service: 'identity', answer: { status: 401 } };
/**
 * With this content type `HttpLink` passes the errors on as a result, so only the status can show
 * that the token was refused.
 */
const refusedAsResult: Fault = {
  kind: 'answer',
  service: 'identity',
  answer: {
    status: 401,
    headers: { 'Content-Type': 'application/graphql-response+json' },
    body: '{"errors":[{"message":"Unauthorised"}]}',
  },
};

/** On phones the response isn't an instance of `Response`. */
function answerAsOnPhones() {
  // The real function is kept before it is replaced. Otherwise the replacement would call itself.
  const { fetch } = global;
  jest.spyOn(global, 'fetch').mockImplementation(async (...question) => {
    const answer = await fetch(...question);
    const { ok, status, headers } = answer;
    const text = () => answer.text();
    return { ok, status, headers, text, json: () => answer.json() as unknown } as Response;
  });
}

/**
 * One sign-in consists of these two requests, in this order.
 */
const SIGN_IN = ['InitiateAuth', 'RespondToAuthChallenge'];

/**
 * The `authorization` of each recorded customer request. A request without that header yields
 * undefined.
 */
const getTokens = async () =>
  (await server.getRecords())
    .filter(({ name }) => name === 'customer')
    .map(({ data }) => isRecord(data) && isRecord(data.headers) && data.headers.authorization);

test('sends the customer’s token, but never to the gateway', async () => {
  expect((await ask()).data?.customer).toMatchObject({ customerId: nora.customerId });
  // The same document without the context goes to the gateway, so its record must have no token.
  await apolloClient.query({ query: CustomerDocument });
  expect(await getTokens()).toEqual([expect.stringMatching(/^Bearer ./), undefined]);
});

test.each([
  ['failure', refused],
  ['result', refusedAsResult],
])('a refusal that arrives as a %s leads to a new token, at most twice', async (_, fault) => {
  answerAsOnPhones();
  // Two refusals just fit into the three attempts: after each one a sign-in brings a new token,
  // and the third request succeeds.
  await play({ ...fault, times: 2 });
  expect((await ask()).data?.customer).toMatchObject({ customerId: nora.customerId });
  expect(await server.getRequests()).toEqual([
    'customer',
    ...SIGN_IN,
    'customer',
    ...SIGN_IN,
    'customer',
  ]);
  expect(new Set(await getTokens()).size).toBe(3);

  await server.forgetRecords();
  // Now the refusals don't end. After the third attempt the error reaches the caller, and no
  // fourth token is tried.
  await play(fault);
  const { data, error } = await ask();
  expect(data).toBeUndefined();
  expect(error).toMatchObject({ statusCode: 401 });
  expect(await getTokens()).toHaveLength(3);
});

// Only a 401 is worth another attempt, so the first two cases send a single request. In the third
// the sign-in breaks at its first step, so neither its second step nor another customer request
// follows.
test.each<[string, Fault[], string[]]>([
  ['a failing service', [{ ...refused, answer: { status: 500 } }], ['customer']],
  ['a broken connection', [{ kind: 'drop' }], ['customer']],
  [
    'a refused token and a silent sign-in that fails',
    [refused, { kind: 'drop', service: 'userPool' }],
    ['customer', 'InitiateAuth'],
  ],
])('%s ends the request at once', async (_, faults, requests) => {
  await play(...faults);
  expect((await ask()).error).toBeDefined();
  expect(await server.getRequests()).toEqual(requests);
});

test.each<[string, () => unknown, string[]]>([
  ['a guest', () => logout(), []],
  ['a customer whose token is refused', () => play(refused), ['customer']],
])('%s without a stored password is refused without a request', async (_, lose, sent) => {
  // With a stored password both would be signed in silently, and the request would succeed.
  await deleteUserCredentials();
  await lose();
  const { data, error } = await ask();
  expect(data).toBeUndefined();
  expect(error).toMatchObject({ statusCode: 401 });
  expect(await server.getRequests()).toEqual(sent);
});

test('the gateway is not asked again', async () => {
  // The gateway's chain has neither a token nor a retry, so one refusal is final.
  await play({ ...refused, service: 'gateway' });
  const { error } = await apolloClient.query({ query: CustomerDocument });
  expect(error).toMatchObject({ statusCode: 401 });
  expect(await server.getRequests()).toEqual(['customer']);
});

test('eight seconds include the silent sign-in, and a request that failed is not sent after it', async () => {
  // The time limits must stand still while the exchange with the server goes on, so what that
  // relies on stays real.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'Date'] });
  const refusedToken = await getUserToken();
  await play({ ...refused, times: 1 }, { kind: 'hold', service: 'userPool' });
  const asking = ask();
  // Each of the two requests of a sign-in may take eight seconds itself.
  await server.waitForHeld();
  // Twice 4000 ms reaches the limit of 8000 ms, although neither step of the sign-in has taken
  // that long by itself.
  await jest.advanceTimersByTimeAsync(4000);
  await server.letGo();
  await server.waitForHeld();
  await jest.advanceTimersByTimeAsync(4000);
  expect((await asking).error?.message).toBe('No answer within 8000 ms');

  await server.letGo();
  // The sign-in ends after the request has failed. Each round asks the server something, which
  // gives it time to finish.
  while ((await getUserToken()) === refusedToken) await server.getRequests();
  // Far longer than the 300 ms before a retry, so a second request would have been sent by now.
  await jest.advanceTimersByTimeAsync(8000);
  expect(await getTokens()).toHaveLength(1);
});

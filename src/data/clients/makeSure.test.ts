/*
 * Checks when a change that failed still counts as made. Each test gives `makeSure` a failing
 * change and a question whose answer is yes, no or another failure. The module remembers lost
 * answers between calls, so it is loaded again for each test, while the calls within a test build
 * on each other.
 */
import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';

import type * as access from '@/core/store/access';
import type { RootState } from '@/core/store/rootState';

import type * as clients from './makeSure';

const silence = new Error('No answer within 8000 ms');
const gatewayError = new CombinedGraphQLErrors({ errors: [{ message: 'Took too long' }] });
const poolRefusal = Object.assign(new Error('Wrong password'), { code: 'NotAuthorizedException' });
const tokenRefusal = new ServerError('No session', {
  response: new Response(null, { status: 401 }),
  bodyText: '',
});
/**
 * Compared by name, since the class belongs to the copy of the module that the test has loaded.
 */
const unknownOutcome = { name: 'UnknownOutcome' };

/**
 * Returns a function, so that the rejection arises only when `makeSure` calls it.
 */
const fail = (error: Error) => () => Promise.reject(error);
const holds = () => Promise.resolve(true);
const holdsNot = () => Promise.resolve(false);

/** Each test starts with a new app, which hasn't lost any answer yet. */
let makeSure: typeof clients.makeSure;
let explainFailure: typeof clients.explainFailure;
/**
 * Must come from the same copy as `makeSure`, which recognises it with `instanceof`.
 */
let Refusal: typeof clients.Refusal;
let isConnected: boolean;
beforeEach(() => {
  isConnected = true;
  jest.isolateModules(() => {
    const { bindStore }: typeof access = require('@/core/store/access');
    // Reads the variable at each call, so a test can lose the connection halfway.
    const getState = () => ({ connectionState: { isConnected } }) as RootState;
    bindStore({ getState, dispatch: jest.fn() });
    ({ makeSure, explainFailure, Refusal } = require('./makeSure'));
  });
});

// If the question fails too, the original error gives way to `UnknownOutcome`, as nobody can say
// what holds.
test.each([
  ['without an answer', silence],
  ['with an error of a gateway', gatewayError],
])('a change %s fails only if it was not made', async (_, error) => {
  await expect(makeSure(fail(error), holds)).resolves.toBeUndefined();
  await expect(makeSure(fail(error), holdsNot)).rejects.toBe(error);
  await expect(makeSure(fail(error), fail(silence))).rejects.toMatchObject(unknownOutcome);
});

test('a refusal may follow an earlier success, and keeps its text if nobody can say so', async () => {
  const refusal = new Refusal('resource.conflict');
  await expect(makeSure(fail(refusal), holds)).resolves.toBeUndefined();
  await expect(makeSure(fail(refusal), fail(silence))).rejects.toBe(refusal);
  expect(explainFailure(refusal, 'common.error.text')).toBe('resource.conflict');
});

test('without a session nothing was changed, even if nobody can be asked', async () => {
  // The 401 itself is thrown and not `UnknownOutcome`, because a request without a session has no
  // effect.
  await expect(makeSure(fail(tokenRefusal), fail(tokenRefusal))).rejects.toBe(tokenRefusal);
});

test('a refusal of the pool costs a sign-in only while the last try of that change is open', async () => {
  const ask = jest.fn(holdsNot);
  const mistype = () => makeSure(fail(poolRefusal), ask, 'password');
  const lose = (change?: 'email' | 'password') =>
    expect(makeSure(fail(silence), fail(silence), change)).rejects.toMatchObject(unknownOutcome);

  // Neither an unnamed change nor one of the email opens the password, so the refusal is believed
  // without a question.
  await lose();
  await lose('email');
  await expect(mistype()).rejects.toBe(poolRefusal);
  expect(ask).not.toHaveBeenCalled();

  // Now the password is open. The first refusal asks once, hears no and closes it, so the second
  // is believed at once: one question for two refusals.
  await lose('password');
  await expect(mistype()).rejects.toBe(poolRefusal);
  await expect(mistype()).rejects.toBe(poolRefusal);
  expect(ask).toHaveBeenCalledTimes(1);
});

test('a change that the pool makes only after the first try is found by the second', async () => {
  // The no isn't final here, since silence isn't an answer. The password stays open, so the later
  // refusal is checked and turns out to be a success.
  await expect(makeSure(fail(silence), holdsNot, 'password')).rejects.toBe(silence);
  await expect(makeSure(fail(poolRefusal), holds, 'password')).resolves.toBeUndefined();
});

test.each([
  ['without a network from the start', false, 'common.offline.msg'],
  ['with a network that is gone since', true, 'common.feedback.outcomeUnknown'],
])('a change that was tried %s', async (_, wasConnected, text) => {
  isConnected = wasConnected;
  // The connection is gone in both cases once the change has failed. Only its state before the
  // change differs, and that decides between the two texts.
  const change = () => {
    isConnected = false;
    return Promise.reject(silence);
  };
  const failure = await makeSure(change, fail(silence)).catch((error: unknown) => error);
  expect(explainFailure(failure, 'common.error.text')).toBe(text);
  // A gateway's error is an answer, so it isn't explained as offline even though the connection is
  // gone by now.
  expect(explainFailure(gatewayError, 'common.error.text')).toBe('common.error.text');
});

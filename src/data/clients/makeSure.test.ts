import { CombinedGraphQLErrors } from '@apollo/client/errors';

import type * as access from '@/core/store/access';
import type { RootState } from '@/core/store/rootState';

import type * as clients from './makeSure';

const silence = new Error('No answer within 8000 ms');
const refusal = new CombinedGraphQLErrors({ errors: [{ message: 'Already a member' }] });

const fail = (error: Error) => () => Promise.reject(error);
const holds = () => Promise.resolve(true);
const holdsNot = () => Promise.resolve(false);

/** Each test starts with a new app, which hasn't lost any answer yet. */
let makeSure: typeof clients.makeSure;
let explainFailure: typeof clients.explainFailure;
let isConnected: boolean;
beforeEach(() => {
  isConnected = true;
  jest.isolateModules(() => {
    const { bindStore }: typeof access = require('@/core/store/access');
    const getState = () => ({ connectionState: { isConnected } }) as RootState;
    bindStore({ getState, dispatch: jest.fn() });
    ({ makeSure, explainFailure } = require('./makeSure'));
  });
});

test('a lost answer fails only if the change was not made', async () => {
  await expect(makeSure(fail(silence), holds)).resolves.toBeUndefined();
  await expect(makeSure(fail(silence), holdsNot)).rejects.toBe(silence);
  await expect(makeSure(fail(silence), fail(silence))).rejects.toMatchObject({
    name: 'UnknownOutcome',
  });
});

test('a refusal is believed, unless an earlier answer was lost', async () => {
  await expect(makeSure(fail(refusal), holds)).rejects.toBe(refusal);

  await makeSure(fail(silence), holdsNot).catch(() => {});
  await expect(makeSure(fail(refusal), holds)).resolves.toBeUndefined();
});

test.each([
  ['without a network from the start', false, 'common.offline.msg'],
  ['with a network that is gone since', true, 'common.feedback.outcomeUnknown'],
])('a change that was tried %s', async (_, wasConnected, text) => {
  isConnected = wasConnected;
  const change = () => {
    isConnected = false;
    return Promise.reject(silence);
  };
  const failure = await makeSure(change, fail(silence)).catch((error: unknown) => error);
  expect(explainFailure(failure, 'common.error.text')).toBe(text);
  expect(explainFailure(refusal, 'common.error.text')).toBe('common.error.text');
});

import { CombinedGraphQLErrors } from '@apollo/client/errors';

import type * as clients from './makeSure';

const silence = new Error('No answer within 8000 ms');
const refusal = new CombinedGraphQLErrors({ errors: [{ message: 'Already a member' }] });

const fail = (error: Error) => () => Promise.reject(error);
const holds = () => Promise.resolve(true);
const holdsNot = () => Promise.resolve(false);

/** Each test starts with a new app, which hasn't lost any answer yet. */
let makeSure: typeof clients.makeSure;
beforeEach(() => jest.isolateModules(() => ({ makeSure } = require('./makeSure'))));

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

/*
 * Checks what survives a restart of the app. startApp loads fresh modules with a new store, while
 * the keystore keeps its content, so a session or password found afterwards must have come from
 * there. The installation's id decides which entries are found, and the second test delays it to
 * imitate a slow storage.
 */
import type * as Access from '@/core/store/access';
import { storeCid } from '@/core/store/slices/app/actions';
import type * as StoreFile from '@/core/store/store';
import { updateUser } from '@/data/customer/actions';

import type * as Identity from '.';
import { SAMPLE_PASSWORD, sampleCustomers } from '../../../simulator/samples/customers';
import { serveTests } from '../../../simulator/testServer';
import type { TestServer } from '../../../simulator/testServer';

const { tier1: nora } = sampleCustomers;
const credentials = { email: nora.email, password: SAMPLE_PASSWORD };

let server: TestServer;

beforeAll(async () => {
  server = await serveTests();
});
beforeEach(() => server.beginAnew());
afterAll(() => server.close());

/**
 * Loads all modules again, like a cold start. Only the phone's keystore stays. The installation's id
 * is known once the storage was read.
 */
function startApp(cid: string, read = Promise.resolve()) {
  // Put back after loading, so that requests keep using the same fetch whatever the new modules
  // install.
  const { fetch } = global;
  // Must come before the calls of require, which would otherwise return the modules already
  // loaded, with their old session.
  jest.resetModules();
  const { store }: typeof StoreFile = require('@/core/store/store');
  const { bindSaving }: typeof Access = require('@/core/store/access');
  // Settles only after the id is in the store, so whoever waits for the reading finds the id
  // there.
  const restored = read.then(() => void store.dispatch(storeCid(cid)));
  bindSaving(
    async () => true,
    () => restored,
  );
  const identity: typeof Identity = require('.');
  global.fetch = fetch;
  return { ...identity, store };
}

test('a restarted app finds its session without a network, another installation doesn’t', async () => {
  const first = startApp('MOB-abcde-fghij');
  const tokens = await first.logIn(credentials);
  expect(tokens?.accessToken).toEqual(expect.any(String));
  await first.setUserCredentials(credentials);
  // From here on, tokens and credentials can't come from the pool, only from the keystore.
  await server.change({ offline: true });

  const restarted = startApp('MOB-abcde-fghij');
  expect(await restarted.getUserToken()).toBe(tokens?.accessToken);
  expect(await restarted.getUserCredentials()).toEqual(credentials);

  const reinstalled = startApp('MOB-klmno-pqrst');
  expect(await reinstalled.getUserToken()).toBeUndefined();
  expect(await reinstalled.getUserCredentials()).toBeNull();
});

test('a storage that is read late neither signs anybody out nor loses a sign-in', async () => {
  // Each slow start replaces this function, so a call finishes the reading of the latest start
  // only.
  let finishReading = () => {};
  const startSlowly = () =>
    startApp(
      'MOB-lmnop-qrstu',
      new Promise(resolve => {
        finishReading = resolve;
      }),
    );
  const first = startSlowly();
  const tokens = await first.logIn(credentials);
  // Not awaited, because saving waits for the id, which arrives only with finishReading. Awaiting
  // it here would block the test for good.
  void first.setUserCredentials(credentials);
  finishReading();
  expect(await first.getUserCredentials()).toEqual(credentials);

  const restarted = startSlowly();
  restarted.store.dispatch(updateUser({ data: nora }));
  // No token can be found before the id is known, but that must not be taken for a lost session,
  // so the account stays.
  expect(await restarted.getUserToken()).toBeUndefined();
  expect(restarted.store.getState().user.account).toEqual(nora);
  finishReading();
  expect(await restarted.getUserToken()).toBe(tokens?.accessToken);
});

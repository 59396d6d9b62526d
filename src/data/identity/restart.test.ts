import type * as AppActions from '@/core/store/slices/app/actions';
import type * as StoreFile from '@/core/store/store';

import type * as Identity from '.';
import { SAMPLE_PASSWORD, sampleCustomers } from '../../../simulator/samples/customers';
import { serveTests } from '../../../simulator/testServer';

jest.mock('expo-secure-store', () => require('@/platform/keystore/testSecureStore').secureStore);

const credentials = { email: sampleCustomers.tier1.email, password: SAMPLE_PASSWORD };

/** Loads all modules again, like a cold start. Only the phone's keystore stays. */
function startApp(cid: string): typeof Identity {
  const { fetch } = global;
  jest.resetModules();
  const { store }: typeof StoreFile = require('@/core/store/store');
  const { storeCid }: typeof AppActions = require('@/core/store/slices/app/actions');
  store.dispatch(storeCid(cid));
  const identity: typeof Identity = require('.');
  global.fetch = fetch;
  return identity;
}

test('a restarted app finds its session without a network, another installation doesn’t', async () => {
  const server = await serveTests();
  const first = startApp('MOB-abcde-fghij');
  const tokens = await first.logIn(credentials);
  expect(tokens?.accessToken).toEqual(expect.any(String));
  await first.setUserCredentials(credentials);
  await server.change({ offline: true });

  const restarted = startApp('MOB-abcde-fghij');
  expect(await restarted.getUserToken()).toBe(tokens?.accessToken);
  expect(await restarted.getUserCredentials()).toEqual(credentials);

  const reinstalled = startApp('MOB-klmno-pqrst');
  expect(await reinstalled.getUserToken()).toBeUndefined();
  expect(await reinstalled.getUserCredentials()).toBeNull();
  server.close();
});

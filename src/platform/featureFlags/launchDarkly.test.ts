/*
 * Checks that flags still load if the app becomes inactive while the request is open. The real
 * LaunchDarkly client runs here, on a fake connection that answers when the test says so.
 */
import { AppState } from 'react-native';

import type { FlagContext } from './contract';
import { createLaunchDarklyClient } from './launchDarkly';

const KEY = 'show-promo-widget';

const context: FlagContext = {
  kind: 'multi',
  user: { key: 'somebody', anonymous: true },
  app: { key: 'mobile-app', environment: 'test', locale: 'uk-en', version: '10.0.0' },
};

/** A request whose answer the test gives. */
class Connection {
  static readonly LOADING = 3;
  /**
   * The client creates the request itself, so `open` leaves it here for the test.
   */
  static latest?: Connection;
  onprogress = () => {};
  status = 0;
  readyState = 0;
  responseText = '';
  open() {
    Connection.latest = this;
  }
  setRequestHeader() {}
  send() {}
  abort() {}
  answer(flags: object) {
    this.status = 200;
    this.readyState = Connection.LOADING;
    // One `put` event with all flags. The blank line ends it.
    this.responseText = `event: put\ndata: ${JSON.stringify(flags)}\n\n`;
    this.onprogress();
  }
}

test('flags arrive even if the traveller leaves the app for a moment while they are loading', async () => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
  const listen = jest.spyOn(AppState, 'addEventListener');
  Object.assign(globalThis, { XMLHttpRequest: Connection, fetch: () => new Promise(() => {}) });
  const client = createLaunchDarklyClient();
  // Not awaited, since it can't finish before the answer below.
  void client.configure('key', context);
  await jest.advanceTimersByTimeAsync(1000);
  for (const state of ['inactive', 'active'] as const) {
    // Calls the listeners that the spy saw being registered, as the system would when the state
    // changes.
    for (const [, tell] of listen.mock.calls) tell(state);
    await jest.advanceTimersByTimeAsync(1000);
  }
  Connection.latest?.answer({ [KEY]: { version: 1, value: true } });
  await jest.advanceTimersByTimeAsync(1000);
  expect(await client.boolVariation(KEY, false)).toBe(true);
});

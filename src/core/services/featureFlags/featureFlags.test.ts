/*
 * Runs the flag client through set-ups that succeed, fail, time out or finish late, and checks
 * both the answers and the calls on the recorded network. A test begins with `startApp`, which
 * loads fresh modules and puts a new network into the shared `network` variable. It then changes
 * that network or its phone, asks for flags, and reads the records through `getNames`. Tests about
 * slowness switch to fake timers after the start, so eight seconds of patience pass at once.
 */
import type * as StoreModule from '@/core/store/store';
import { jsonAnswer, playNetwork } from '@/platform/recorder/testNetwork';

import type * as Flags from '.';

const KEY = 'show-promo-widget';

jest.mock('expo-application', () => ({ nativeApplicationVersion: '10.0.0' }));

let network: ReturnType<typeof playNetwork>;

/** The app has a single flag client for its whole run, so each test loads the code again. */
function startApp() {
  // Must come before both `require` calls. The flag code and the store then come from the same new
  // registry, and the flag code reads the state of the store created here.
  jest.resetModules();
  const { createStore } = require('@/core/store/store') as typeof StoreModule;
  createStore();
  const flags = require('.') as typeof Flags;
  network = playNetwork();
  network.phone.flags[KEY] = true;
  return flags;
}

afterEach(() => jest.useRealTimers());

const getNames = async (service: string) =>
  (await network.recorded(service)).map(({ name }) => name);

// Both calls start before the set-up has finished, so the second one finds the promise of the
// first and waits for it. That is why "configure" is recorded once, ahead of the two lookups.
test('all callers share one configuration and get real values', async () => {
  const { getLaunchDarklyFeatureFlagValue } = startApp();
  const answers = await Promise.all([
    getLaunchDarklyFeatureFlagValue(KEY),
    getLaunchDarklyFeatureFlagValue('show-force-upgrade-screen'),
  ]);
  expect(answers).toEqual([true, false]);
  expect(await getNames('featureFlags')).toEqual(['configure', KEY, 'show-force-upgrade-screen']);
});

// The set-up fails with something other than a time-out, so it counts as finished. The second call
// doesn't configure again, although the address is there by then; only newly loaded modules do.
test('a failed set-up keeps every flag off until the next start', async () => {
  const { getLaunchDarklyFeatureFlagValue } = startApp();
  network.phone.publicAddress = undefined as unknown as string;
  expect(await getLaunchDarklyFeatureFlagValue(KEY)).toBe(false);
  expect(await getNames('crashReports')).toHaveLength(1);

  network.phone.publicAddress = '203.0.113.7';
  expect(await getLaunchDarklyFeatureFlagValue(KEY)).toBe(false);
  expect(await startApp().getLaunchDarklyFeatureFlagValue(KEY)).toBe(true);
});

// An answer takes 5000 ms, and the set-up needs more than one in a row, so it is still running
// when the first call gives up at 8000 ms. It is done by 10000 ms, and the later call uses it
// without a second "configure". The context update has no time limit of its own, so it waits
// through all this and then identifies.
test('a slow set-up answers the first call with "off", the later ones correctly, and learns a new market', async () => {
  const { getLaunchDarklyFeatureFlagValue, updateLaunchDarklyContext } = startApp();
  jest.useFakeTimers();
  network.answerAsPhone = async () => {
    await new Promise(resolve => setTimeout(resolve, 5000));
    return jsonAnswer(network.phone);
  };

  const first = getLaunchDarklyFeatureFlagValue(KEY);
  void updateLaunchDarklyContext();
  await jest.advanceTimersByTimeAsync(8000);
  expect(await first).toBe(false);
  // A time-out is a plain text, not an `Error`, so the label names the flag and the text follows
  // in quotes.
  expect(await getNames('crashReports')).toEqual([
    `Unable to get the flag '${KEY}' from LaunchDarkly: "Request timed out after 8000ms!"`,
  ]);

  await jest.advanceTimersByTimeAsync(2000);
  const later = getLaunchDarklyFeatureFlagValue(KEY);
  await jest.advanceTimersByTimeAsync(500);
  expect(await later).toBe(true);
  expect(await getNames('featureFlags')).toEqual(['configure', 'identify', KEY]);
});

test('a set-up that timed out is tried again, and nobody waits for it then', async () => {
  const { getLaunchDarklyFeatureFlagValue } = startApp();
  jest.useFakeTimers();
  const { answerAsPhone } = network;
  // This promise never settles, so only the time limit can end the first call. It also clears the
  // stored set-up, and the next call therefore configures from the start.
  network.answerAsPhone = () => new Promise<Response>(() => undefined);
  const first = getLaunchDarklyFeatureFlagValue(KEY);
  await jest.advanceTimersByTimeAsync(8000);
  expect(await first).toBe(false);

  network.answerAsPhone = answerAsPhone;
  // The fake clock isn't advanced here, so this call has to finish without any timer running out.
  expect(await getLaunchDarklyFeatureFlagValue(KEY)).toBe(true);
});

test('a market change without a network is reported, not thrown', async () => {
  const { getLaunchDarklyClient, updateLaunchDarklyContext } = startApp();
  await getLaunchDarklyClient();
  await updateLaunchDarklyContext();
  expect(await getNames('featureFlags')).toEqual(['configure', 'identify']);

  network.answerAsPhone = () => Promise.reject(new TypeError('Network request failed'));
  await updateLaunchDarklyContext();
  expect(await getNames('crashReports')).toEqual([
    'updateLaunchDarklyContext: "Network request failed"',
  ]);
});

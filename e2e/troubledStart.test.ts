/*
 * These tests start the app under bad conditions: outdated, with failing, silent or slow requests,
 * and without storage. For the network troubles, arriveInTime starts a troubled and an undisturbed
 * traveller side by side, compares how long each took to reach the first button, and hands the
 * troubled one on to the test. Apart from the outdated app, each start must still lead through the
 * two first questions to the tabs.
 */
import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';

import { scenarios } from '../simulator/scenarios';
import type { WorldChange } from '../simulator/world';
import { seeTabsAlone, trackingAnswered } from './steps';
import { test, Traveller } from './traveller';

/** Requests time out after eight seconds, which the start must not wait for. */
const LONGEST_DELAY_MS = 5000;

const tabs = ['Home', 'Book', 'Your bookings', 'More'];

test('an outdated app only shows how to update it', async t => {
  const traveller = await Traveller.arrive(t, { address: { scenario: 'force-upgrade' } });
  const { page } = traveller;
  await traveller.press('button', 'Download now');
  await traveller.findRecord(
    'links',
    'https://apps.example.com/en/app/corvanta-trains/id1000000001',
  );
  // The counts are read once, without waiting. The press and the recorded link before them make
  // sure that the screen is already there.
  assert.equal(await page.getByRole('button').count(), 1);
  assert.equal(await page.getByRole('tab').count(), 0);
});

const troubles = {
  'every request fails': scenarios['gateway-down'].faults,
  'nobody answers': [{ kind: 'silence' }],
  'the network is slow': scenarios.slow.faults,
} as const;

/** An undisturbed start at the same time, for comparison, since the machine may be slow. */
async function arriveInTime(t: TestContext, faults: WorldChange['faults']): Promise<Traveller> {
  // Both start together, so a busy machine slows both and the difference is left to the faults.
  const times = await Promise.all(
    [faults, []].map(async met => {
      const traveller = await Traveller.arrive(t, { world: { ...trackingAnswered, faults: met } });
      await traveller.find('button', 'OK').waitFor();
      // The page's clock starts with its navigation, so setting up the phone isn't counted. With
      // 9000 ms against 5500 ms the delay is 3500 ms, which passes.
      return { traveller, ms: await traveller.page.evaluate(() => performance.now()) };
    }),
  );
  const [troubled, untroubled] = times;
  assert.ok(troubled && untroubled);
  assert.ok(troubled.ms - untroubled.ms < LONGEST_DELAY_MS);
  return troubled.traveller;
}

for (const [trouble, faults] of Object.entries(troubles)) {
  test(`the tabs stand in time when ${trouble}`, async t => {
    const traveller = await arriveInTime(t, faults);
    await traveller.press('button', 'OK');
    await traveller.press('button', 'Not now');
    await seeTabsAlone(traveller, tabs);
  });
}

test('the tabs stand in a browser that was told to store nothing', async t => {
  const traveller = await Traveller.arrive(t, { world: trackingAnswered });
  // An init script only affects pages loaded after it was added, so the app is opened again below.
  await traveller.page.context().addInitScript(() => {
    const deny = () => {
      throw new DOMException('Denied', 'SecurityError');
    };
    // This throws at the call itself, instead of reporting an error through the request's event.
    IDBFactory.prototype.open = deny;
    for (const name of ['localStorage', 'sessionStorage']) {
      Object.defineProperty(window, name, { get: deny });
    }
  });
  await traveller.openApp();
  await traveller.press('button', 'OK');
  await traveller.press('button', 'Not now');
  await seeTabsAlone(traveller, tabs);
});

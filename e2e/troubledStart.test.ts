import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';

import { scenarios } from '../simulator/scenarios';
import type { WorldChange } from '../simulator/world';
import { seeTabsAlone, trackingAnswered } from './steps';
import { test, Traveller } from './traveller';

/** A request gives up after eight seconds: the start must not wait for that. */
const LONGEST_DELAY_MS = 5000;

const tabs = ['Home', 'Book', 'Your bookings', 'More'];

test('an app that is too old shows the way to a new one, and nothing else', async t => {
  const traveller = await Traveller.arrive(t, { address: { scenario: 'force-upgrade' } });
  const { page } = traveller;
  await traveller.press('button', 'Download now');
  await traveller.findRecord(
    'links',
    'https://apps.example.com/en/app/corvanta-trains/id1000000001',
  );
  assert.equal(await page.getByRole('button').count(), 1);
  assert.equal(await page.getByRole('tab').count(), 0);
});

const troubles = {
  'every request fails': scenarios['gateway-down'].faults,
  'nobody answers': [{ kind: 'silence' }],
  'the network is slow': scenarios.slow.faults,
} as const;

/** A start without any trouble, at the same time on the same machine, tells what is in time. */
async function arriveInTime(t: TestContext, faults: WorldChange['faults']): Promise<Traveller> {
  const times = await Promise.all(
    [faults, []].map(async met => {
      const traveller = await Traveller.arrive(t, { world: { ...trackingAnswered, faults: met } });
      await traveller.find('button', 'OK').waitFor();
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

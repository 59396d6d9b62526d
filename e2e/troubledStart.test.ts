import assert from 'node:assert/strict';

import { scenarios } from '../simulator/scenarios';
import { seeTabsAlone, trackingAnswered } from './steps';
import { test, Traveller } from './traveller';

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

for (const [trouble, faults] of Object.entries(troubles)) {
  test(`the tabs stand in time when ${trouble}`, async t => {
    const traveller = await Traveller.arrive(t, { world: { ...trackingAnswered, faults } });
    const { page } = traveller;
    await traveller.find('button', 'OK').waitFor();
    // A request gives up after eight seconds: the start must not wait for that.
    assert.ok((await page.evaluate(() => performance.now())) < 8000);
    await traveller.press('button', 'OK');
    await traveller.press('button', 'Not now');
    await seeTabsAlone(traveller, tabs);
  });
}

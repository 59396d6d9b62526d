import assert from 'node:assert/strict';
import { sampleCustomers } from '../simulator/samples/customers';
import { openGallery } from './openGallery';
import { signIn, untilSaved } from './steps';
import { test } from './traveller';

test('who signs out while the avatar refreshes stays signed out', async t => {
  const traveller = await openGallery(t);
  const { page } = traveller;
  const { email } = sampleCustomers.tier2;
  await signIn(traveller, { email });
  await untilSaved(traveller, 'user', email);
  await page.reload();
  await traveller.find('heading', 'Rebrand').waitFor();

  await traveller.press('tab', 'More');
  await traveller.changeWorld({ faults: [{ service: 'identity', kind: 'hold' }] });
  await traveller.press('tab', 'Home');
  await traveller.findHeldAnswer('customer');
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Log out');
  await page.getByTestId('button-action-loginButton').waitFor();
  await traveller.letGoAnswers();
  await page.waitForTimeout(500);
  assert.equal(await traveller.find('menuitem', 'Log out').count(), 0);
});

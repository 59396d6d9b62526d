/*
 * Takes a signed-in customer offline, tries to sign out and checks that the explanation stays
 * until its button is pressed. The customer must still be signed in afterwards, and the dialog is
 * reported once, which is checked when the network is back.
 */
import assert from 'node:assert/strict';

import { sampleCustomers } from '../simulator/samples/customers';
import { signIn, startAsGuest, untilSaved } from './steps';
import { seeEqual, test } from './traveller';

test('nobody can sign out while offline, and only the button closes the explanation', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, sampleCustomers.tier1);
  await traveller.changeWorld({ offline: true });
  const countReports = async () =>
    (await traveller.readRecords()).filter(({ name }) => name === 'offline_dialog').length;

  // The app has to notice the lost connection first, or the press could still sign the customer
  // out.
  await untilSaved(traveller, 'connectionState', '"isConnected":false');
  await traveller.press('menuitem', 'Log out');
  const dialog = page.getByRole('alertdialog');
  await dialog.waitFor();
  await page.keyboard.press('Escape');
  await page.mouse.click(5, 5);
  assert.equal(await dialog.isVisible(), true);
  assert.equal(await countReports(), 0);

  await dialog.getByRole('button').click();
  await dialog.waitFor({ state: 'detached' });
  // The menu item is still there, so closing the dialog did not sign out.
  await traveller.find('menuitem', 'Log out').waitFor();
  await traveller.changeWorld({ offline: false });
  await seeEqual(countReports, 1);
});

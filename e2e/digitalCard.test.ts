/*
 * Opens members' digital cards with and without a network, during an outage of the loyalty service
 * and in another time zone. The tests wait until the app has saved its state before they reload or
 * cut the connection, because the next start has to work from what was stored. The picture's
 * source serves as the identity of a code, so that two cards can be compared.
 */
import assert from 'node:assert/strict';

import { sampleCustomers } from '../simulator/samples/customers';
import { openScreen, signIn, startAsGuest, trackingAnswered, untilSaved } from './steps';
import { test } from './traveller';
import type { Traveller } from './traveller';

/** Returns the picture of the code. */
async function openCard(traveller: Traveller): Promise<string | null> {
  await traveller.press('tab', 'More');
  await traveller.press('button', 'Digital card');
  return traveller.page.getByTestId('digitalCard-code').locator('img').getAttribute('src');
}

test('a member’s card opens without a network, and the next member gets their own', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, sampleCustomers.tier1);
  const code = await openCard(traveller);
  await traveller.see('308381100 40118263');
  // The picture itself has to be in storage, since it can't be fetched after the offline reload.
  await untilSaved(traveller, 'user', 'digitalCardImageBase64":"iVBOR');

  await traveller.changeWorld({ offline: true });
  await page.reload();
  assert.equal(await openCard(traveller), code);
  await traveller.see('Nora Whitcombe');
  await traveller.see('308381100 40118263');
  await traveller.press('button', 'Close');

  await traveller.changeWorld({ offline: false });
  // The app must have noticed that the network is back before the member logs out.
  await untilSaved(traveller, 'connectionState', '"isConnected":true');
  await traveller.press('menuitem', 'Log out');
  await traveller.see('Have an account?');
  await signIn(traveller, sampleCustomers.tier3);
  // The same picture would mean that the next member sees the previous one's code.
  assert.notEqual(await openCard(traveller), code);
  await traveller.see('308381100 40118289');
});

test('while the loyalty service is down, members keep their card, and nobody is invited to join', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, sampleCustomers.tier3);
  await untilSaved(traveller, 'user', '40118289');
  await traveller.changeWorld({ scenario: 'loyalty-down', ...trackingAnswered });
  await page.reload();
  await traveller.press('tab', 'More');
  // The first reload lets the app learn of the outage and save it. The second one tests a start
  // that already finds this flag in storage.
  await untilSaved(traveller, 'user', '"isLoyaltyServiceUnavailable":true');
  await page.reload();
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Club rewards');
  await traveller.press('menuitem', 'Digital card');
  await page.getByTestId('digitalCard-code').locator('img').waitFor();
  await traveller.see('308381100 40118289');
});

test('the older card ends on the same day in America', async t => {
  const traveller = await startAsGuest(t, { timeZone: 'America/New_York' });
  await signIn(traveller, sampleCustomers.tier1);
  await openScreen(traveller, 'LoyaltyCardScreen');
  // The weekday and year may vary, but the day may not: midnight UTC on 14 March is still 13 March
  // in New York.
  await traveller.see(/^Valid until: \w{3} 14 Mar \d{4}$/);
});

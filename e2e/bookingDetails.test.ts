/*
 * Follows a signed-in customer from the lists of upcoming and past trips to the details of a
 * booking, first with a network and then without. The offline part relies on what the app saved
 * before.
 */
import assert from 'node:assert/strict';

import { sampleCustomers } from '../simulator/samples/customers';
import { signIn, startAsGuest, untilSaved } from './steps';
import { test } from './traveller';

test('after signing in both lists show the customer’s trips, which can be opened, later also offline', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  const openBooking = async (card: string) => {
    await page.getByTestId(card).click();
    await traveller.find('heading', 'Your booking').waitFor();
  };
  const calendar = traveller.find('button', 'Add to calendar');

  await signIn(traveller, sampleCustomers.tier1);
  await traveller.press('tab', 'Your bookings');
  await openBooking('upcomingBooking-NWTC42');
  await traveller.see('You’re almost ready to go…');
  await calendar.waitFor();
  await traveller.press('button', 'Go back');

  await traveller.press('tab', 'Past');
  await openBooking('pastBooking-RRVD18');
  await traveller.find('button', 'Manage this booking').waitFor();
  // `count` answers at once, so the button above is awaited first to be sure that the page is
  // there.
  assert.equal(await calendar.count(), 0);

  // Going offline any earlier could leave the reloaded app without the bookings.
  await untilSaved(traveller, 'bookingsVireo', 'RRVD18');
  await traveller.changeWorld({ offline: true });
  await page.reload();
  await traveller.press('tab', 'Your bookings');
  await openBooking('upcomingBooking-NWTC42');
  await traveller.see("London St Pancras Int'l");
});

/*
 * Buys tickets from search to payment in the simulated shop, which runs in an iframe, and checks
 * what the app makes of it afterwards. The journeys cover a guest, a member, a pass holder with a
 * companion, a fare from the fare finder and a purchase with obstacles. Steps alternate between
 * the app's own page and the frames, and the simulated world is changed before the action that
 * should meet the change.
 */
import assert from 'node:assert/strict';

import { sampleCustomers } from '../simulator/samples/customers';
import {
  findOpenDays,
  findShop,
  goToPayment,
  pay,
  readNewReference,
  searchReturnForTwo,
  signIn,
  startAsGuest,
  untilSaved,
} from './steps';
import { test } from './traveller';
import type { Traveller } from './traveller';

/** There may be no trains left today, so a one-way journey is booked for a later day. */
async function searchLaterDay(traveller: Traveller): Promise<void> {
  await traveller.page.getByTestId('bookingMagnetField-primary-from').click();
  // The index starts at 0, so this is the fourth day that can be chosen.
  await findOpenDays(traveller).nth(3).click();
  await traveller.press('button', 'Save');
  await traveller.press('button', 'Search');
}

test('a guest buys a return journey for two and gets the tickets, also offline', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await searchReturnForTwo(traveller);
  await findShop(traveller).getByText('Paris Gare du Nord to Brussels Midi').waitFor();
  await goToPayment(traveller, 'Ines', 'Milo');
  await pay(traveller);

  await traveller.see('Payment accepted');
  await traveller.see('ines@example.com');
  await traveller.press('button', 'Download tickets');
  // The tickets lie side by side. The wheel only scrolls what is under the pointer, hence the
  // hover, and scrolling by 400 pixels brings up the next passenger, whose heading the next round
  // awaits.
  for (const passenger of ['Ines Marwell', 'Milo Marwell']) {
    await traveller.find('heading', passenger).waitFor();
    await page.getByTestId('horizontal-scrollview').hover();
    await page.mouse.wheel(400, 0);
  }
  // The tickets themselves must be saved, not just the booking, because the reloaded app can't
  // fetch a barcode offline.
  await untilSaved(traveller, 'bookingsVireo', 'barcodeImage');

  await traveller.changeWorld({ offline: true });
  await page.reload();
  await traveller.press('button', 'Continue as a guest');
  await traveller.press('tab', 'Your bookings');
  await page.getByTestId(/^upcomingBooking-/).click();
  await traveller.press('button', 'View your tickets');
  await traveller.find('heading', 'Ines Marwell').waitFor();
  assert.ok(await page.getByTestId('barcodeHolder').first().isVisible());
});

test('a member is known to the shop, changes seats and finds the booking in the account', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, sampleCustomers.tier1);
  await traveller.press('tab', 'Book');
  await traveller.see(/£30/);
  await searchLaterDay(traveller);
  await goToPayment(traveller);
  await pay(traveller);

  await traveller.see(sampleCustomers.tier1.email);
  // The reference is new with each purchase, so it is read from the page and kept for the search
  // in the account at the end.
  const reference = await readNewReference(traveller);
  await traveller.press('button', 'View or change seats');
  // The shop's frame may still be in the document, and the seat page is the frame opened last.
  const seatPage = page.frameLocator('iframe').last();
  await seatPage.getByLabel('Nora Whitcombe').selectOption('Coach 12, seat 45');
  await seatPage.getByRole('button', { name: 'Confirm seats' }).click();
  await traveller.see('Your seats are confirmed');
  await traveller.press('button', 'Download tickets');
  // The new seat has to be on the downloaded ticket too, not only in the confirmation.
  await page
    .getByTestId('ticket-container')
    .filter({ hasText: /COACH12SEAT45/ })
    .waitFor();

  // Logging out and in again shows that the booking belongs to the account, and not just to this
  // session.
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Log out');
  await signIn(traveller, sampleCustomers.tier1);
  await traveller.press('tab', 'Your bookings');
  // It is enough that the card is in the document, since a long list may keep it out of sight.
  await page.getByTestId(`upcomingBooking-${reference}`).waitFor({ state: 'attached' });
});

test('a wheelchair user travels with a companion, and a pass pays for its owner', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  const shop = findShop(traveller);
  const passengers = page.getByTestId('bookingMagnet-passenger-field');
  await signIn(traveller, sampleCustomers.passHolder);
  await traveller.press('tab', 'Book');
  await searchLaterDay(traveller);
  await goToPayment(traveller);
  // This text shows that the shop knows the customer's pass. The search is then repeated with a
  // companion.
  await shop.getByText('Your travel pass pays for this journey.').waitFor();
  await traveller.press('button', 'Go back');

  await passengers.click();
  await page.getByRole('switch').first().click();
  await page.getByTestId('ps-select-companion').getByRole('button').last().click();
  await traveller.press('button', 'Confirm Passengers');
  await traveller.press('button', 'Search');
  await shop.getByRole('button', { name: 'Continue' }).click();
  // The group for the companion's details shows that the choice made in the app has reached the
  // shop.
  await shop.getByRole('group', { name: 'Companion 1' }).waitFor();
});

test('a fare is searched for as chosen, and back from the shop leads to the fare finder', async t => {
  const traveller = await startAsGuest(t, { flags: { 'show-lowest-fare-finder': true } });
  const { page } = traveller;
  await traveller.press('tab', 'Book');
  await traveller.press('button', 'Find lowest fares');
  const finder = page.frameLocator('iframe').first();
  await finder.getByLabel('Adults').selectOption('2');
  const fare = finder.getByRole('button').nth(4);
  // Keeps what stands before the first comma: `Friday 5, £39` would become `Friday 5`. The flag
  // `s` lets the dot match line breaks too, so that a price on a second line is also cut off.
  const day = (await fare.innerText()).replace(/,.*/s, '');
  await fare.click();

  // The finder stays in the document as the first frame while the shop is open, so the shop is the
  // last one.
  const shop = page.frameLocator('iframe').last();
  await shop.getByText(`There, ${day}`).waitFor();
  await shop.getByRole('button', { name: 'Continue' }).click();
  await shop.getByRole('group', { name: 'Adult 2' }).waitFor();
  await traveller.press('button', 'Go back');
  // The finder must still hold the choice of two adults, which a newly loaded page would have
  // lost.
  assert.equal(await finder.getByLabel('Adults').inputValue(), '2');
});

test('after each problem on the way to a ticket the traveller can go on', async t => {
  const traveller = await startAsGuest(t);
  const shop = findShop(traveller);
  await traveller.press('tab', 'Book');
  // Set before the search, so that the shop finds no free train.
  await traveller.changeWorld({ scenario: 'nothing-free' });
  await traveller.press('button', 'Search');
  await shop.getByRole('button', { name: 'Change your search' }).click();
  await traveller.find('button', 'Search').waitFor();

  // Replaces the scenario without free trains, so the next search can succeed. This one only takes
  // effect after the payment, when the details of the booking are missing.
  await traveller.changeWorld({ scenario: 'paid-without-details' });
  await searchLaterDay(traveller);
  await goToPayment(traveller, 'Ines');
  await pay(traveller, '4000 0000 0000 0002');
  await shop.getByText('Your bank has refused this card').waitFor();
  // The second attempt uses the default card on the same payment page, without a new search.
  await pay(traveller);

  await traveller.see('Payment accepted');
  await traveller.see(/^Your booking is confirmed but our systems/);
  await traveller.press('button', 'Done');
  await traveller.find('button', 'Search').waitFor();
});

/*
 * Signs in as a customer with many bookings and follows the list from its first load to a reload
 * without a network. The sign-in's answer from the gateway is held at first, so that the waiting
 * state can be seen before any card arrives. The offline part builds on the online one: its cards
 * come from what was saved before the network went.
 */
import assert from 'node:assert/strict';

import { sampleCustomers } from '../simulator/samples/customers';
import { signIn, startAsGuest, untilSaved } from './steps';
import { test } from './traveller';

test('an account’s bookings are loaded into both lists, ten at a time, and are available offline', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await traveller.changeWorld({
    faults: [{ service: 'gateway', operation: 'bookingLogin', kind: 'hold' }],
  });
  await signIn(traveller, sampleCustomers.twoHundredBookings);
  await traveller.press('tab', 'Your bookings');
  await traveller.findHeldAnswer('bookingLogin');
  const otherWay = page.getByText('Enter a booking reference').filter({ visible: true });
  // What stands below the cards waits for them.
  await otherWay.waitFor({ state: 'hidden' });
  await traveller.changeWorld({ faults: [] });
  await traveller.letGoAnswers();

  const cards = page.getByTestId(/^upcomingBooking-/);
  // Positions count from zero, so for 10 cards it waits for the one at 9. The wait alone would
  // also pass with 20 cards, hence the exact count.
  const seeCards = async (count: number) => {
    await cards.nth(count - 1).waitFor({ state: 'attached' });
    assert.equal(await cards.count(), count);
  };

  await seeCards(10);
  await otherWay.waitFor();
  const described = await cards.first().evaluate(card => {
    // The attribute holds ids separated by spaces. Elements reading "Paris" and "4 May 2026"
    // become "Paris, 4 May 2026".
    const ids = card.getAttribute('aria-describedby')?.split(' ') ?? [];
    return ids.map(id => document.getElementById(id)?.textContent).join(', ');
  });
  assert.match(described, /^Paris, \d+ \w+ \d{4}$/);
  await traveller.press('button', 'Load more');
  await seeCards(20);
  await traveller.press('tab', 'Past');
  await traveller.see('No past bookings');

  await untilSaved(traveller, 'bookingsVireo', 'MNY020');
  await traveller.changeWorld({ offline: true });
  await page.reload();
  await traveller.press('tab', 'Your bookings');
  // The reload starts the list again at its first ten, although twenty were shown before.
  await seeCards(10);
  await traveller.hear('Failed to update, please try again');
});

/*
 * Tests adding a booking by reference and surname against the simulator, as a guest and as a
 * signed-in customer. A wrong surname gives a message, and another passenger's surname is
 * accepted. The guest's booking has to survive a reload, while a past trip only opens the
 * operator's page and leaves both lists empty.
 */
import assert from 'node:assert/strict';

import { sampleCustomers } from '../simulator/samples/customers';
import { addBooking, findCard, searchBooking, signIn, startAsGuest, untilSaved } from './steps';
import { test, waitFor } from './traveller';

const reference = 'WHLC38';

test('a booking can be added with any passenger’s surname, and stays without an account', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await page.setViewportSize({ width: 320, height: 568 });
  await traveller.press('tab', 'Your bookings');
  await traveller.press('button', 'Enter a booking reference');
  await searchBooking(traveller, { reference, lastName: 'Whitcombe-Hale' });
  const message = page.getByText(/^Sorry but we could not retrieve your booking/);
  await message.waitFor();
  // The page scrolls back to the top, where the message is.
  await waitFor('the top', async () => ((await message.boundingBox())?.y ?? 0) > 0);

  // Lower case on purpose: neither the case of the reference nor that of the surname may matter.
  await searchBooking(traveller, { reference: reference.toLowerCase(), lastName: 'carvalho' });
  await traveller.see('Booking added');
  await traveller.press('button', 'View your booking');
  await traveller.see(reference);
  // The reload drops whatever is only in memory, so the booking has to be in the saved data first.
  await untilSaved(traveller, 'bookingsVireo', reference);

  await page.reload();
  await traveller.press('button', 'Continue as a guest');
  await traveller.press('tab', 'Your bookings');
  await page.getByTestId(`upcomingBooking-${reference}`).waitFor();
});

test('a signed-in customer can add somebody else’s booking', async t => {
  const traveller = await startAsGuest(t);
  await signIn(traveller, sampleCustomers.tier1);
  await addBooking(traveller, { reference, lastName: 'Carvalho' });
  await traveller.press('button', 'Go back');
  // The customer's own booking has to stay next to the added one.
  for (const pnr of ['NWTC42', reference]) await findCard(traveller, pnr);
});

test('a past trip opens on the operator’s page, and isn’t added', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await traveller.press('tab', 'Your bookings');
  await traveller.press('button', 'Enter a booking reference');
  await searchBooking(traveller, { reference: 'RRVD18', lastName: 'Whitcombe' });
  await page.frameLocator('iframe').getByText('Booking RRVD18').waitFor();

  await traveller.press('button', 'Go back');
  await traveller.press('button', 'Go back');
  await traveller.see('Can’t see your booking?');
  // `count` doesn't wait, and would also give 0 on a page that is still loading. So the text of
  // the empty list is awaited first.
  assert.equal(await page.getByTestId(/^(upcoming|past)Booking-/).count(), 0);
});

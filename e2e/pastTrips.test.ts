/*
 * Saves a booking with its tickets, moves the clock past the trip and restarts offline. The trip
 * must have changed from the upcoming to the past list using only what the phone has stored.
 */
import { addBooking, startAsGuest, untilSaved } from './steps';
import { test } from './traveller';

const DAY_MS = 86_400_000;

/** Departs in eight days, and ends the same day. */
const trip = { reference: 'WHLC38', lastName: 'Carvalho' };

test('a trip that has ended is in the past list at the next start, also offline', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await addBooking(traveller, trip);
  await traveller.press('button', 'Download tickets');
  await untilSaved(traveller, 'bookingsVireo', 'barcode');

  // Departure is 8 days away, so 9 days later the trip is over.
  await traveller.changeWorld({ offline: true, clockOffset: 9 * DAY_MS });
  await page.reload();
  await traveller.press('button', 'Continue as a guest');
  await traveller.press('tab', 'Your bookings');
  await traveller.press('tab', 'Past');
  await page.getByTestId(`pastBooking-${trip.reference}`).waitFor();
  await traveller.press('tab', 'Upcoming');
  await traveller.see('Can’t see your booking?');
  // Moving to the past list must not remove the stored tickets.
  await untilSaved(traveller, 'bookingsVireo', 'barcode');
});

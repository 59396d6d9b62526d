import { searchBooking, startAsGuest, untilSaved } from './steps';
import { test } from './traveller';

const reference = 'WHLC38';

test('a booking opens for a passenger’s surname only, and stays without an account', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await traveller.press('tab', 'Your bookings');
  await traveller.press('button', 'Enter a booking reference');
  await searchBooking(traveller, { reference, lastName: 'Whitcombe-Hale' });
  await traveller.see(/^Sorry but we could not retrieve your booking/);

  await searchBooking(traveller, { reference: reference.toLowerCase(), lastName: 'carvalho' });
  await traveller.see('Booking added');
  await traveller.press('button', 'View your booking');
  await traveller.see(reference);
  await untilSaved(traveller, 'bookingsVireo', reference);

  await page.reload();
  await traveller.press('button', 'Continue as a guest');
  await traveller.press('tab', 'Your bookings');
  await page.getByTestId(`upcomingBooking-${reference}`).waitFor();
});

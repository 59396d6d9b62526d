import assert from 'node:assert/strict';

import { buyFoundJourney, startAsGuest, untilSaved } from './steps';
import { test } from './traveller';

test('a guest buys a return for two and has the tickets, also without a network', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await traveller.press('tab', 'Book');
  await traveller.press('button', 'Swap departure and destination');
  await page.getByTestId('destination-touchable').click();
  await page.getByRole('textbox').fill('brussels');
  await traveller.press('button', /^Brussels Midi/);

  await page.getByTestId('bookingMagnetField-primary-from').click();
  // Days without a free train can't be pressed.
  const openDays = page.getByTestId('calendar').getByRole('button', { disabled: false });
  await openDays.nth(3).click();
  await page.getByTestId('bookingMagnetField-primary-return').click();
  await openDays.nth(6).click();
  await traveller.press('button', 'Save');

  await page.getByTestId('bookingMagnet-passenger-field').click();
  await page.getByTestId('ps-select-youth').getByRole('button').last().click();
  await traveller.press('button', 'Confirm Passengers');
  await traveller.press('button', 'Search');
  await page.frameLocator('iframe').getByText('Paris Gare du Nord to Brussels Midi').waitFor();
  await buyFoundJourney(
    traveller,
    [
      ['Ines', 'Marwell'],
      ['Milo', 'Marwell'],
    ],
    'ines@example.com',
  );

  await traveller.see('Payment accepted');
  await traveller.see('ines@example.com');
  await traveller.press('button', 'Download tickets');
  for (const passenger of ['Ines Marwell', 'Milo Marwell']) {
    await traveller.find('heading', passenger).waitFor();
    await page.getByTestId('horizontal-scrollview').hover();
    await page.mouse.wheel(400, 0);
  }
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

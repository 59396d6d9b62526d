/*
 * Checks the header of a booking on its specimen in the gallery, without a sign-in or a real
 * booking: what the reference button copies, and how the bar's colour follows the scrolling.
 */
import assert from 'node:assert/strict';

import { seeEqual, test, Traveller } from './traveller';

test('the booking reference can be copied, and the bar turns navy above the text', async t => {
  const traveller = await Traveller.arrive(t, {
    address: { gallery: 'shared', only: 'HeroImageWithNavBar' },
  });
  const { page } = traveller;
  // Without the permission to read, the check of the clipboard below would fail.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  const header = page.getByTestId(/^specimen: /).first();
  await header.getByRole('button', { name: 'Booking QWERTY' }).click();
  await traveller.hear('Copied to clipboard');
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), 'QWERTY');

  const bar = header.getByTestId('hero-nav-bar');
  const getColour = () => bar.evaluate(element => getComputedStyle(element).backgroundColor);
  // An alpha of 0 means that the bar is transparent before scrolling.
  await seeEqual(getColour, 'rgba(0, 0, 0, 0)');
  await header
    .getByTestId('bookingDetails-scrollView')
    .evaluate(element => (element.scrollTop = 200));
  await seeEqual(getColour, 'rgb(0, 40, 106)');
});

/*
 * Checks the layout of headers, cards and the home tab by measuring boxes in the page, instead of
 * comparing pictures. Positions are read through `getEdges` and compared with each other, so the
 * tests fix distances and alignment but no absolute places. What has to be hidden is checked by
 * scrolling to an offset or changing the tab, and then looking for the button.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { aBooking } from '../simulator/samples/aBooking';
import { sampleCustomers } from '../simulator/samples/customers';
import { addBooking, signIn, startAsGuest, travelTo } from './steps';
import { seeEqual, test } from './traveller';

const YEAR_MS = 365 * 24 * 60 * 60_000;

/** By which the reward's pointer stands out above its card. */
const POINTER_HEIGHT = 11;

/**
 * Distances count from the top, so `bottom` is the larger number: y 100 and height 40 give 100,
 * 120 and 140. An element without a box fails the test here.
 */
const getEdges = async (place: Locator) => {
  const { y, height } = (await place.boundingBox()) ?? assert.fail('not visible');
  return { top: y, middle: y + height / 2, bottom: y + height };
};

test('the title stays in place when a booking’s menu opens, and a reward leaves the avatar free', async t => {
  const traveller = await startAsGuest(t);
  await signIn(traveller, sampleCustomers.tier1);
  await addBooking(traveller, { reference: 'TRPL72', lastName: 'Castellan' });
  // Measured before the menu opens, as the place that the menu's title has to match.
  const { middle } = await getEdges(traveller.find('heading', 'Your booking'));
  await traveller.press('button', 'Manage this booking');
  const menuTitle = traveller.find('heading', 'Manage booking TRPL72');
  // Comparing the middles allows the two titles to have different heights.
  await seeEqual(async () => (await getEdges(menuTitle)).middle, middle);

  await travelTo(traveller, YEAR_MS);
  const header = traveller.page.getByTestId('preBooking');
  const reward = await getEdges(header.getByTestId('rewardBannerButton'));
  const avatar = await getEdges(header.getByTestId('avatarTouchable'));
  // The pointer's height is taken off the top of the card: with the avatar ending at 60, the card
  // has to start below 71.
  assert(reward.top - POINTER_HEIGHT > avatar.bottom);
});

test('the box for missing information stays inside the trip card', async t => {
  const traveller = await startAsGuest(t);
  const booking = aBooking({ passengers: [{ detailsCaptured: 'PARTIAL' }] });
  const body = JSON.stringify({ data: { bookingLogin: { booking } } });
  // Replaces the answer to this one operation, so the app receives a passenger with partial
  // details. It has to be set before the booking is added.
  const faults = [{ kind: 'answer', operation: 'bookingLogin', answer: { body } }] as const;
  await traveller.changeWorld({ faults: [...faults] });
  await addBooking(traveller, { reference: booking.reference, lastName: 'Whitcombe' });
  await traveller.press('tab', 'Home');

  const box = traveller.page
    .getByTestId('preTravel')
    .getByTestId('passenger-information-banner-incomplete');
  const { bottom } = await getEdges(box);
  // `..` is the parent element, which must go on for at least 16 pixels below the box.
  assert((await getEdges(box.locator('..'))).bottom - bottom >= 16);
});

test('what has faded out on the home tab can’t be pressed, nor what is there from another tab', async t => {
  // So low that the texts on the picture are gone before the page ends.
  const traveller = await startAsGuest(t, { size: { width: 390, height: 480 } });
  // `isVisible` answers at once without waiting, so the whole function is handed to `seeEqual`,
  // which scrolls and looks again whenever it calls it.
  const canLogInAt = async (offset: number) => {
    await traveller.page.getByTestId('dashboardScrollview').evaluate((page, top) => {
      page.scrollTop = top;
    }, offset);
    return traveller.find('button', 'Login / Register').isVisible();
  };
  await seeEqual(() => canLogInAt(300), false);
  await seeEqual(() => canLogInAt(0), true);
  await traveller.press('tab', 'Book');
  // On another tab the button must not be found at all; while scrolled away it only had to be
  // invisible.
  await seeEqual(() => traveller.find('button', 'Login / Register').count(), 0);
});

/*
 * Signs a customer in, interrupts the session by leaving, closing or duplicating the page, and
 * then looks at the bookings as a guest. The tests start from the same state, reached by
 * signInWithBookings: the customer and a booking are already in storage. Without that there would
 * be nothing to leave behind, and finding no trace would prove nothing.
 */
import assert from 'node:assert/strict';

import { sampleCustomers } from '../simulator/samples/customers';
import {
  addBooking,
  findCard,
  openScreen,
  signIn,
  startAsGuest,
  submitSignIn,
  typeCredentials,
  untilNoTraceOf,
  untilSaved,
} from './steps';
import { test } from './traveller';
import type { Traveller } from './traveller';

const { tier2: ada, tier1: ben } = sampleCustomers;

async function openBookingsAsGuest(traveller: Traveller): Promise<void> {
  await traveller.press('button', 'Continue as a guest');
  await traveller.press('tab', 'Your bookings');
}

/**
 * Seeing the card isn't enough, because storage may be written later than the screen. So it
 * returns only once both the customer's address and the booking are saved.
 */
async function signInWithBookings(traveller: Traveller): Promise<void> {
  await signIn(traveller, ada);
  await traveller.press('tab', 'Your bookings');
  await findCard(traveller, 'TR0001');
  await untilSaved(traveller, 'user', String(ada.email));
  await untilSaved(traveller, 'bookingsVireo', 'TR0001');
}

test('nobody sees the bookings of a customer who closes the app while signing out', async t => {
  const traveller = await startAsGuest(t);
  await signInWithBookings(traveller);
  await traveller.press('tab', 'More');
  // Both in one task, so that nothing can be saved in between.
  await traveller.find('menuitem', 'Log out').evaluate((button: HTMLElement) => {
    button.click();
    location.assign('/_simulator/phone');
  });
  // The old page has to be gone before the app is opened again, or the two navigations would race.
  await traveller.page.waitForURL(/_simulator/);
  await traveller.openApp();
  await openBookingsAsGuest(traveller);
  await traveller.see('Log in to see your bookings');
  await traveller.press('tab', 'More');
  await traveller.see('Have an account?');
});

test('nobody sees the previous customer’s bookings after closing the app while signing in', async t => {
  const traveller = await startAsGuest(t);
  await signInWithBookings(traveller);
  await openScreen(traveller, 'LoginScreen');
  // Holding this answer stops the sign-in halfway, so that the app is closed after one customer
  // has been replaced but before the next one is known.
  await traveller.changeWorld({ faults: [{ kind: 'hold', operation: 'customer' }] });
  await typeCredentials(traveller, ben);
  await submitSignIn(traveller);
  await traveller.findHeldAnswer('customer');
  await traveller.closeApp();
  await traveller.openApp();
  await openBookingsAsGuest(traveller);
  await traveller.see('Log in to see your bookings');
});

test('after a customer has closed the tab, only bookings added by hand are left until the next sign-in', async t => {
  const traveller = await startAsGuest(t);
  // Added while still a guest, so this booking belongs to no account and has to survive.
  await addBooking(traveller, { reference: 'WHLC38', lastName: 'Carvalho' });
  await traveller.press('button', 'Go back');
  await signInWithBookings(traveller);
  await traveller.changeTabs();
  await openBookingsAsGuest(traveller);
  await findCard(traveller, 'WHLC38');
  // The count doesn't wait, so the card must be found first. A leftover TR0001 would make it 2.
  assert.equal(await traveller.page.getByTestId(/^upcomingBooking-/).count(), 1);

  await signIn(traveller, ada);
  await traveller.press('tab', 'Your bookings');
  await findCard(traveller, 'TR0001');
});

test('a tab duplicated before a customer signed out doesn’t bring them back', async t => {
  const traveller = await startAsGuest(t);
  await signInWithBookings(traveller);
  const { page } = traveller;
  // Unlike a new tab, it starts with a copy of the session.
  const opening = page.context().waitForEvent('page');
  await page.evaluate(() => void window.open('/'));
  const duplicate = await opening;
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Log out');
  await traveller.see('Have an account?');
  await page.close();

  // The steps act on the traveller's current page, so from here on they drive the duplicate.
  traveller.page = duplicate;
  await openBookingsAsGuest(traveller);
  await traveller.see('Log in to see your bookings');
  await untilNoTraceOf(traveller, [String(ada.email), 'TR0001']);
});

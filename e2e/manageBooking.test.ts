/*
 * Works through the menu of one booking, which both tests reach by `openMenu`. The first makes its
 * changes on the operator's page inside an iframe and waits for the app's message after each. The
 * second covers the receipt and calendar without a network, and then removes the booking and
 * reloads to see that it stays away. Rows and calendar entries are read by functions that
 * `seeEqual` is given to call.
 */
import assert from 'node:assert/strict';

import { addBooking, startAsGuest, untilForgotten } from './steps';
import { seeEqual, test } from './traveller';
import type { Traveller } from './traveller';

const booking = { reference: 'RTNP61', lastName: 'Whitcombe' };

/**
 * Returns a function instead of the rows, so that they are read at the moment of the comparison.
 */
const readRows =
  ({ page }: Traveller) =>
  () =>
    page.getByRole('menuitem').filter({ visible: true }).allInnerTexts();

const DAY_MS = 24 * 60 * 60_000;
const TO_PARIS = 'Paris Gare du Nord';
const TO_LONDON = "London St Pancras Int'l";

/** Where the journeys in her calendar go. */
const readCalendar = (traveller: Traveller) => async () =>
  (await traveller.readRecords())
    .filter(({ service }) => service === 'calendar')
    .map(({ name }) => name.replace(/^.* to /, ''));

/**
 * Ends once a row of the menu is there, so callers can press the next one straight away.
 */
async function openMenu(traveller: Traveller) {
  await addBooking(traveller, booking);
  await traveller.press('button', 'Manage this booking');
  await traveller.find('menuitem', 'View full details').waitFor();
}

test('meals, class and day are changed from the menu, and the cancelled booking keeps its receipt', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  // A frame locator is looked up anew at each use, so it can be made before the iframe exists and
  // serves every operator page in this test.
  const operatorPage = page.frameLocator('iframe');
  const confirm = (name: string) => operatorPage.getByRole('button', { name }).click();
  await openMenu(traveller);

  await traveller.press('menuitem', 'Change meals');
  await operatorPage.getByLabel('Nora Whitcombe').first().selectOption('Vegan');
  await confirm('Confirm meals');
  await traveller.hear("Success - you've updated your meal preferences");

  // Pressed without opening the menu again, so the app must have come back to it after the last
  // change.
  await traveller.press('menuitem', 'Upgrade journey');
  await confirm('Upgrade and pay');
  await traveller.hear('Success – you’ve upgraded your journey');

  await traveller.press('menuitem', 'Change journey');
  await confirm('Change the journey');
  await traveller.hear("Success – you've changed your journey.");
  await traveller.press('button', 'Go back');
  await traveller.press('button', 'View your tickets');
  const tickets = page.getByTestId('ticket-container');
  // Read only after the journey has been changed too, so the class has to outlast that later
  // change.
  await tickets.getByText('Business Orbelle').first().waitFor();
  await traveller.press('button', 'Go back');
  await traveller.press('button', 'Manage this booking');

  await traveller.press('menuitem', 'Cancel journey');
  await confirm('Cancel these tickets');
  await traveller.hear('Your booking has been cancelled');
  // The whole list is compared, so rows such as "Change meals" must be gone, while the receipt
  // remains.
  await seeEqual(readRows(traveller), [
    'View receipt',
    'Remove booking from app',
    'View full details',
  ]);
});

test('the receipt opens offline, the journey goes into the calendar, and the booking leaves the app for good', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await openMenu(traveller);

  // The receipt hasn't been opened in this test yet, so it has to come from what the phone already
  // holds.
  await traveller.changeWorld({ offline: true });
  await traveller.press('menuitem', 'View receipt');
  await traveller.see('£326.50');
  await traveller.press('button', 'Go back');

  await traveller.press('menuitem', 'Add to calendar');
  await traveller.press('button', 'Outbound');
  await traveller.press('button', 'Return');
  await seeEqual(readCalendar(traveller), [TO_PARIS, TO_LONDON]);
  await traveller.press('button', 'Cancel');
  await traveller.press('button', 'Go back');
  // Moves the clock on by ten days, while the phone stays offline.
  await traveller.changeWorld({ offline: true, clockOffset: 10 * DAY_MS });
  await traveller.press('button', 'Manage this booking');
  await traveller.press('menuitem', 'Add to calendar');
  // Now a single press adds the return journey without asking for a direction. The two earlier
  // entries remain, which makes three.
  await seeEqual(readCalendar(traveller), [TO_PARIS, TO_LONDON, TO_LONDON]);

  await traveller.press('menuitem', 'Remove booking from app');
  // Cancelling must leave the booking in place, or its row couldn't be pressed again on the next
  // line.
  await traveller.press('button', 'Cancel');
  await traveller.press('menuitem', 'Remove booking from app');
  await traveller.press('button', 'OK');
  await traveller.press('button', 'View your bookings');
  await traveller.see('Can’t see your booking?');
  // The stored copy has to be gone before the reload, which would otherwise bring the booking
  // back.
  await untilForgotten(traveller, 'bookingsVireo', booking.reference);

  // Online again, so the app could also fetch the booking, and it still must not return.
  await traveller.changeWorld({ offline: false });
  await page.reload();
  await traveller.press('button', 'Continue as a guest');
  await traveller.press('tab', 'Your bookings');
  await traveller.see('Can’t see your booking?');
  // `count` doesn't wait, so the text above has to appear first; a page that is still loading
  // would have no bookings either.
  assert.equal(await page.getByTestId(/^(upcoming|past)Booking-/).count(), 0);
});

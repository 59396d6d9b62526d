/*
 * Downloads the tickets of a return journey, then changes the booking in the simulator and checks
 * for which days the app still opens tickets. The barcodes tell them apart: their sixth part
 * starts with the day, and an exchange moves it by one. Where a ticket must also be there offline,
 * the tests first wait until the saved data holds the new day or has lost the old one, and only
 * then cut the network.
 */
import assert from 'node:assert/strict';

import {
  addBooking,
  readBarcodes,
  seeBarcode,
  startAsGuest,
  travelTo,
  untilForgotten,
  untilSaved,
} from './steps';
import { seeEqual, test } from './traveller';
import type { Traveller } from './traveller';

const HUGO = { reference: 'TRPH72', lastName: 'Brandsma' };
const CHANGED = 'Your booking has changed';

/**
 * Tabs that were opened before may stay in the document with buttons of the same name, so only a
 * visible one counts.
 */
const findHomeButton = ({ page }: Traveller, name: 'view-tickets' | 'download-tickets') =>
  page.getByTestId(`button-action-${name}`).filter({ visible: true });

/** The days that the open barcodes are for. */
const readDays = async (traveller: Traveller) =>
  (await readBarcodes(traveller)).map(barcode => barcode.split('|')[5]?.slice(0, 10));

/** Returns the days of the way out and the way back. */
async function downloadTickets(traveller: Traveller): Promise<[out: string, back: string]> {
  await addBooking(traveller, HUGO);
  await traveller.press('tab', 'Home');
  await findHomeButton(traveller, 'download-tickets').click();
  await seeBarcode(traveller);
  const [out, back] = await readDays(traveller);
  // The tests go offline later, so they need the barcodes saved and not merely shown.
  await untilSaved(traveller, 'bookingsVireo', 'barcodeImage');
  await traveller.press('button', 'Go back');
  // The button changes from downloading to viewing once the home tab knows of the tickets.
  await findHomeButton(traveller, 'view-tickets').waitFor();
  // Fails here if a ticket is missing, rather than later with a confusing comparison of days.
  assert.ok(out && back);
  return [out, back];
}

/**
 * A date without a time is read as UTC and written as UTC again, so the time zone of the machine
 * doesn't matter: `2025-03-31` gives `2025-04-01`.
 */
const getDayAfter = (day: string) =>
  new Date(Date.parse(day) + 24 * 60 * 60_000).toISOString().slice(0, 10);

for (const scenario of ['exchanged-elsewhere', 'exchanged-for-new-tickets'] as const) {
  test(`the home tab has the new tickets, also for offline: ${scenario}`, async t => {
    const traveller = await startAsGuest(t);
    const [out, back] = await downloadTickets(traveller);
    await traveller.changeWorld({ scenario });
    await travelTo(traveller, 0);
    // A barcode only contains the day if the ticket is new.
    await untilSaved(traveller, 'bookingsVireo', `${getDayAfter(out)}T`);
    await findHomeButton(traveller, 'view-tickets').waitFor();
    await traveller.changeWorld({ offline: true });
    await findHomeButton(traveller, 'view-tickets').click();
    // Only the way out was exchanged, so the way back keeps its day.
    await seeEqual(() => readDays(traveller), [getDayAfter(out), back]);
  });
}

test('a refunded way out has no ticket any more, and a booking that is added again keeps its own', async t => {
  const traveller = await startAsGuest(t);
  const [out, back] = await downloadTickets(traveller);
  // Adding the same booking again must not drop the tickets already downloaded, which the offline
  // check then shows.
  await addBooking(traveller, HUGO);
  await traveller.changeWorld({ offline: true });
  await traveller.press('tab', 'Home');
  await findHomeButton(traveller, 'view-tickets').click();
  await seeEqual(() => readDays(traveller), [out, back]);
  await traveller.press('button', 'Go back');

  await traveller.changeWorld({ scenario: 'refunded-elsewhere', offline: false });
  await travelTo(traveller, 0);
  // Waits for the old day to disappear from the saved data. Offline, a ticket left behind there
  // could still be opened.
  await untilForgotten(traveller, 'bookingsVireo', `|${out}T`);
  await traveller.changeWorld({ offline: true });
  await findHomeButton(traveller, 'view-tickets').click();
  await seeEqual(() => readDays(traveller), [back]);
});

test('while new tickets take too long, only those that are still valid open', async t => {
  const traveller = await startAsGuest(t);
  const [, back] = await downloadTickets(traveller);
  await traveller.changeWorld({ scenario: 'exchanged-tickets-late' });
  await travelTo(traveller, 0);
  await findHomeButton(traveller, 'download-tickets').click();
  await traveller.see(CHANGED);
  // The old way out is no longer valid and the new one isn't ready, which leaves the way back.
  assert.deepEqual(await readDays(traveller), [back]);
});

test('after an own exchange that can’t be loaded, the old ticket has a notice, and the new one comes with the network', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  const days = await downloadTickets(traveller);
  await traveller.press('tab', 'Your bookings');
  await traveller.press('button', 'Manage this booking');
  await traveller.press('menuitem', 'Change journey');
  const change = page.frameLocator('iframe').getByRole('button', { name: 'Change the journey' });
  // The page has to be loaded before the scenario changes, because the failure is meant for what
  // follows the exchange.
  await change.waitFor();
  await traveller.changeWorld({ scenario: 'change-not-loaded' });
  await change.click();
  await traveller.hear('Please download your new tickets');

  await traveller.press('tab', 'Home');
  await findHomeButton(traveller, 'download-tickets').click();
  await traveller.see(CHANGED);
  // Both old tickets still open here, unlike in the test before, but together with the notice.
  assert.deepEqual(await readDays(traveller), days);

  // Losing and regaining the network is what makes the app try again. The faults are cleared in
  // the same step, so that this attempt succeeds.
  await traveller.changeWorld({ offline: true });
  await traveller.changeWorld({ offline: false, faults: [] });
  // This exchange moves both ways by a day, and the open tickets are replaced without another
  // press.
  await seeEqual(() => readDays(traveller), days.map(getDayAfter));
  // The notice has to go together with the old tickets.
  assert.equal(await page.getByText(CHANGED).filter({ visible: true }).count(), 0);
});

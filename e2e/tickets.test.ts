/*
 * These two browser tests open a booking's tickets and check that the barcode for the gate is
 * really drawn, carries the right passenger and fits on a small screen. Each first waits for a
 * passenger's page with seeTicket, then measures the layout with seeWholeBarcode once the
 * conditions have changed. The first test downloads while online and expects the same ticket after
 * an offline reload. The second keeps the ticket open while its train is cancelled.
 */
import assert from 'node:assert/strict';

import { sampleCustomers } from '../simulator/samples/customers';
import {
  addBooking,
  changeWhileAway,
  findCard,
  readBarcodes,
  signIn,
  startAsGuest,
  untilSaved,
} from './steps';
import { test, waitFor } from './traveller';
import type { Traveller } from './traveller';

const RETURN_FOR_TWO = 'RTNP61';

/** What is needed at the gate, and to find the train and the seat. */
async function seeTicket(traveller: Traveller, passenger: string) {
  await traveller.find('heading', passenger).waitFor();
  const ticket = traveller.page.getByTestId('ticket-container').filter({ visible: true }).first();
  const code = ticket
    .getByRole('img', { name: new RegExp(`^${passenger}, Ticket number \\d+$`) })
    .first();
  await code.waitFor();
  // An image element can be present and visible before its data is decoded, or when that has
  // failed, and its natural width is then 0. The label may sit on a wrapper, so an inner image is
  // preferred to the labelled element itself.
  const isDrawn = await code.evaluate(holder => {
    const picture = holder.querySelector('img') ?? holder;
    return picture instanceof HTMLImageElement && picture.naturalWidth > 0;
  });
  assert.ok(isDrawn);
  const [barcode] = await readBarcodes(traveller);
  // The barcode has the name backwards with a slash, so "Ann Lee" is sought as "Lee/Ann".
  assert.match(barcode ?? '', new RegExp(passenger.split(' ').reverse().join('/')));
}

/** A scanner needs all of it at once, on the smallest phone too. */
async function seeWholeBarcode({ page }: Traveller) {
  const ticket = page.getByTestId('ticket-holder');
  const barcode = ticket.getByTestId('barcodeHolder').filter({ visible: true }).first();
  await waitFor('the whole barcode', async () => {
    // Either box is null while its element isn't visible, which counts as "not yet" and leads to
    // another look.
    const [inside, around] = [await barcode.boundingBox(), await ticket.boundingBox()];
    if (!inside || !around) return false;
    // On a holder 320 pixels wide the barcode must be more than 160 high, so one that was squeezed
    // to make it fit fails too.
    const isLarge = inside.height > around.width / 2;
    const isBelowTop = inside.y >= around.y;
    return isLarge && isBelowTop && inside.y + inside.height <= around.y + around.height;
  });
}

const openBooking = async (traveller: Traveller) =>
  (await findCard(traveller, RETURN_FOR_TWO)).click();

test('tickets are downloaded with the booking, one page per passenger, and are available offline', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, sampleCustomers.tier1);
  await traveller.press('tab', 'Your bookings');
  await openBooking(traveller);
  await traveller.press('button', 'Download tickets');

  await seeTicket(traveller, 'Nora Whitcombe');
  await traveller.see('Please arrive 60-90 mins before departure.');
  // Wheel events go to whatever is under the mouse, so it has to be over the pages first.
  await page.getByTestId('horizontal-scrollview').hover();
  await page.mouse.wheel(400, 0);
  await traveller.find('heading', 'Tomas Verhaege').waitFor();
  // The drag goes 240 pixels to the right in four moves of 60. It is repeated until the first
  // passenger's heading is visible, as one drag may come while the pages are still settling.
  await waitFor('the ticket that a mouse drags back', async () => {
    await page.mouse.move(60, 160);
    await page.mouse.down();
    await page.mouse.move(300, 160, { steps: 4 });
    await page.mouse.up();
    return traveller.find('heading', 'Nora Whitcombe').isVisible();
  });

  // The image must be in storage before the network goes, or the reload below would have nothing
  // to show.
  await untilSaved(traveller, 'bookingsVireo', 'barcodeImage');
  await traveller.changeWorld({ offline: true });
  await page.setViewportSize({ width: 320, height: 568 });
  await page.reload();
  await traveller.press('tab', 'Your bookings');
  await openBooking(traveller);
  await traveller.press('button', 'View your tickets');
  await seeTicket(traveller, 'Nora Whitcombe');
  await seeWholeBarcode(traveller);
  // A message would cover the barcode.
  await waitFor('the failed refresh', async () =>
    (await traveller.readRecords()).some(({ name }) => name.startsWith('Error fetching tickets')),
  );
  // Counting doesn't wait, so it only means something after the failed refresh has been recorded.
  assert.equal(await traveller.find('alert', /problems/).count(), 0);
});

test('the open ticket makes room for the notice that its train is cancelled, and for the next barcode', async t => {
  const traveller = await startAsGuest(t, { size: { width: 320, height: 568 } });
  await addBooking(traveller, { reference: 'TRPH72', lastName: 'Brandsma' });
  await traveller.press('button', 'Download tickets');
  await seeTicket(traveller, 'Hugo Brandsma');
  await changeWhileAway(traveller, { scenario: 'way-out-cancelled', clockOffset: 0 });
  await traveller.see('Train cancelled');
  // Measured after the notice has appeared, since the notice is what takes room from the ticket.
  await seeWholeBarcode(traveller);
});

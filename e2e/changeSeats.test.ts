/*
 * Changes a seat on the operator's page, which runs in an iframe, and checks the coach and seat on
 * the ticket afterwards. Both tests begin by downloading the old ticket, so that there is
 * something outdated to replace. In the first the app can't reach the gateway after the change,
 * and in the second the traveller leaves before the operator's answer arrives.
 */
import { addBooking, startAsGuest, untilSaved } from './steps';
import { test } from './traveller';
import type { Traveller } from './traveller';

/**
 * The text runs on without spaces, so a character other than a digit must follow the seat. Without
 * `\\D`, seat 4 would also be found in `COACH12SEAT45`.
 */
const seeSeat = ({ page }: Traveller, coach: number, seat: number) =>
  page
    .getByTestId('ticket-container')
    .filter({ hasText: new RegExp(`COACH${coach}SEAT${seat}\\D`) })
    .getByTestId('barcodeHolder')
    .waitFor();

test('a seat changed on the operator’s page is on the new tickets, even if the network fails meanwhile', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await addBooking(traveller, { reference: 'WHLC38', lastName: 'Carvalho' });
  await traveller.press('button', 'Download tickets');
  await seeSeat(traveller, 7, 31);
  await traveller.press('button', 'Go back');

  await traveller.press('button', 'View or change seats');
  const operatorPage = page.frameLocator('iframe');
  await operatorPage.getByLabel('Ines Carvalho').selectOption('Coach 12, seat 45');
  // A page's own scripts can post messages to the window too, which don't concern the app.
  await operatorPage.locator('body').evaluate(() => {
    // A text, an object of another shape and `null` are posted. A listener that read a property
    // without checking would fail on `null`.
    for (const posted of ['ready', { height: 812 }, null]) window.parent.postMessage(posted, '*');
  });
  // Only the gateway fails. The operator's page still takes the new seat, but the app can't load
  // the changed booking.
  await traveller.changeWorld({ faults: [{ kind: 'drop', service: 'gateway' }] });
  await operatorPage.getByRole('button', { name: 'Confirm seats' }).click();

  await traveller.hear('you’ve updated your seats. Please download your new tickets.');
  await traveller.press('button', 'View your tickets');
  // Without the network the old ticket still opens, rather than none.
  await seeSeat(traveller, 7, 31);
  await traveller.press('button', 'Go back');

  await traveller.changeWorld({ faults: [] });
  await traveller.press('button', 'View your tickets');
  await seeSeat(traveller, 12, 45);
});

test('a seat is on the ticket even if the traveller leaves the operator’s page before its answer', async t => {
  const traveller = await startAsGuest(t);
  await addBooking(traveller, { reference: 'WHLC38', lastName: 'Carvalho' });
  await traveller.press('button', 'Download tickets');
  await seeSeat(traveller, 7, 31);
  // In the barcode, coach and seat are written as `|7/31`. Once this is saved, the later wait for
  // `|12/45` can only be met by a new ticket.
  await untilSaved(traveller, 'bookingsVireo', '|7/31');
  await traveller.press('button', 'Go back');

  await traveller.press('button', 'View or change seats');
  const operatorPage = traveller.page.frameLocator('iframe');
  await operatorPage.getByLabel('Ines Carvalho').selectOption('Coach 12, seat 45');
  await traveller.changeWorld({ faults: [{ kind: 'hold', service: 'operatorPages' }] });
  await operatorPage.getByRole('button', { name: 'Confirm seats' }).click();
  // The page is left only once the request has reached the simulator. Going back earlier could
  // cancel it, and the seat would never change.
  await traveller.findHeldAnswer('POST');
  await traveller.press('button', 'Go back');

  await untilSaved(traveller, 'bookingsVireo', '|12/45');
  // From here the ticket can only come from what was saved, so the app must have fetched it
  // without the operator's answer.
  await traveller.changeWorld({ offline: true });
  await traveller.press('button', 'View your tickets');
  await seeSeat(traveller, 12, 45);
});

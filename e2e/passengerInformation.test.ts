/*
 * Completes the passenger information of a booking in different ways: until the tickets appear,
 * with an infant, after failed saves and with nothing filled in. Each test gets its booking
 * through openBooking, opens the form of one passenger and saves it. Saves that should succeed go
 * through saveInformation, while those that should fail, and the removal of the infant, press the
 * button directly and check what follows.
 */
import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';

import { scenarios } from '../simulator/scenarios';
import {
  addBooking,
  fillInDocument,
  findCard,
  saveInformation,
  startAsGuest,
  untilSaved,
} from './steps';
import { seeEqual, test, waitFor } from './traveller';
import type { Traveller } from './traveller';

async function openBooking(t: TestContext, booking: { reference: string; lastName: string }) {
  const traveller = await startAsGuest(t);
  await addBooking(traveller, booking);
  return traveller;
}

const nora = { firstName: 'Nora', lastName: 'Whitcombe' };

/**
 * Used by three of the tests, each of which adds it anew for its own guest.
 */
const documentsMissing = { reference: 'DCMN77', lastName: 'Whitcombe' };

/**
 * One barcode for each of the three travellers. The same check is used online and offline.
 */
const seeTickets = ({ page }: Traveller) =>
  seeEqual(() => page.getByTestId('barcodeHolder').count(), 3);

test('three travellers get from missing information to their tickets, which then open offline', async t => {
  const traveller = await openBooking(t, documentsMissing);
  await traveller.press('button', 'Add passenger information');

  await traveller.press('button', /Nora Whitcombe/);
  await fillInDocument(traveller, nora);
  await saveInformation(traveller, 'Nora Whitcombe');

  // This passenger only needs an email address, and the third one needs nothing, so tickets are
  // available after two saves.
  await traveller.press('button', /Tomas Verhaege/);
  await traveller.find('textbox', 'Email').fill('tomas@example.com');
  await saveInformation(traveller, 'Tomas Verhaege');

  await traveller.see('Tickets are available for all passengers');
  await traveller.press('button', /(Download|View) tickets/);
  await seeTickets(traveller);

  // The pictures of the barcodes must be stored before the network goes, or the tickets could not
  // be drawn after the reload.
  await untilSaved(traveller, 'bookingsVireo', 'barcodeImage');
  await traveller.changeWorld({ offline: true });
  await traveller.page.reload();
  await traveller.press('button', 'Continue as a guest');
  await traveller.press('tab', 'Your bookings');
  // The card has to be found first, hence the two awaits.
  await (await findCard(traveller, documentsMissing.reference)).click();
  await traveller.press('button', 'View your tickets');
  await seeTickets(traveller);
});

test('an infant is added to a passenger, and removed again', async t => {
  const traveller = await openBooking(t, { reference: 'NWTC42', lastName: 'Whitcombe' });
  const openForm = () => traveller.press('button', /Nora Whitcombe/);
  const infantsName = (name: string | RegExp) => traveller.find('textbox', name);
  await traveller.press('button', 'Passenger information complete');

  await openForm();
  await traveller.press('button', 'Add an infant');
  await infantsName('First name').fill('Milo');
  // With only a first name the save is refused, and the form stays open for the last name.
  await traveller.press('button', 'Save');
  await traveller.see('Last name is required');
  await infantsName(/^Last name/).fill('Whitcombe');
  await saveInformation(traveller, 'Nora Whitcombe');

  await openForm();
  // The form was closed and opened again, so these values come from what was saved.
  assert.equal(await infantsName('First name').inputValue(), 'Milo');
  assert.equal(await infantsName('Last name').inputValue(), 'Whitcombe');
  await traveller.press('button', 'Remove infant');
  await traveller.press('button', 'Save');
  // The removal must have been sent before the form is opened again, or the infant could still be
  // there.
  await traveller.findRecord('requests', 'deleteInfant');

  await openForm();
  // The button to add an infant is offered again, so the form is back where it started.
  await traveller.find('button', 'Add an infant').waitFor();
});

test('after a failed save the entries are still there, and can be sent again', async t => {
  const traveller = await openBooking(t, documentsMissing);
  await traveller.press('button', 'Add passenger information');
  await traveller.press('button', /Nora Whitcombe/);
  await fillInDocument(traveller, nora);

  // Two different failures follow each other: first the connection drops, then the document is
  // refused.
  await traveller.changeWorld({ faults: [{ kind: 'drop' }] });
  await traveller.press('button', 'Save');
  await traveller.hear('Please try again a little later.');

  await traveller.changeWorld({ faults: scenarios['document-refused'].faults });
  await traveller.press('button', 'Save');
  await traveller.findRecord('requests', 'POST /passenger-information');
  // Nothing is typed between the three attempts, so the number from the first must survive both
  // failures and be sent by the last.
  assert.equal(await traveller.find('textbox', 'Travel document number').inputValue(), 'AB1234567');
  await saveInformation(traveller, 'Nora Whitcombe');
});

test('after a refused save, the list of what is missing is in view', async t => {
  const traveller = await openBooking(t, documentsMissing);
  await traveller.press('button', 'Add passenger information');
  await traveller.press('button', /Nora Whitcombe/);
  // Saved with nothing filled in, which makes the list appear.
  await traveller.press('button', 'Save');
  const status = traveller.page.getByText('Information required').last();
  const list = traveller.page.getByText('Please complete the following fields');
  await waitFor('the list below the status', async () => {
    // A box is null while its element isn't visible, which counts as not yet. Positions are
    // measured from the top of the window: with the status at 120 and the list at 160 it passes,
    // with the status scrolled up to -40 it does not.
    const [above, below] = [await status.boundingBox(), await list.boundingBox()];
    return above && below && above.y > 0 && below.y > above.y;
  });
});

/*
 * Adds sample bookings, cancels trains in the simulator and checks which ticket or city the app
 * then offers. The scenario changes while another tab is open, because the home tab updates on
 * return. Tickets are recognised by their barcodes, whose parts are separated by `|`: the fourth
 * holds the passenger and the fifth the stations, so `Castellan/Lena 8814001-8400058` is one
 * ticket.
 */
import assert from 'node:assert/strict';

import type { ScenarioName } from '../simulator/scenarios';
import { addBooking, readBarcodes, seeBarcode, startAsGuest } from './steps';
import { seeEqual, test } from './traveller';
import type { Traveller } from './traveller';

const withChange = { reference: 'TRPL72', lastName: 'Castellan' };
const there = { reference: 'TRPH72', lastName: 'Brandsma' };

/** The home tab follows when the traveller comes back to it. */
async function comeBackIn(traveller: Traveller, scenario: ScenarioName) {
  await traveller.press('tab', 'Book');
  await traveller.changeWorld({ scenario });
  await traveller.press('tab', 'Home');
}

/** The passenger and the stations of each open ticket. */
const readTickets = async (traveller: Traveller) =>
  (await readBarcodes(traveller)).map(barcode => barcode.split('|').slice(3, 5).join(' '));

test('the home tab leads to the ticket of the train that runs, not of the cancelled one', async t => {
  // Each row holds a scenario, the booking it affects and the one ticket that should open. Each
  // round starts with a new guest, so the bookings and scenarios don't mix.
  for (const [scenario, booking, ticket] of [
    ['first-train-cancelled', withChange, 'Castellan/Lena 8814001-8400058'],
    ['way-out-cancelled', there, 'Brandsma/Hugo 8727100-7015400'],
  ] as const) {
    const traveller = await startAsGuest(t);
    await addBooking(traveller, booking);
    await comeBackIn(traveller, scenario);
    await traveller.see('Train cancelled');
    await traveller.see('Your next trip');
    // Either label is accepted, because the tickets may or may not have been downloaded by then.
    await traveller.press('button', /^(View|Download) tickets/);
    await seeBarcode(traveller);
    // Comparing the whole list also proves that the cancelled train's ticket isn't open next to
    // the right one.
    await seeEqual(() => readTickets(traveller), [ticket]);
  }
});

test('the home tab welcomes to the city where the last train that ran arrived', async t => {
  const traveller = await startAsGuest(t);
  await addBooking(traveller, withChange);
  await comeBackIn(traveller, 'second-train-cancelled');
  await traveller.page.getByTestId('Arrival').getByText('Brussels').waitFor();
});

test('on separate trains all tickets are downloaded together, and each passenger has a card', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  // Here the scenario comes before the booking is added, so no return to the home tab is needed.
  await traveller.changeWorld({ scenario: 'separate-trains-disrupted' });
  await addBooking(traveller, { reference: 'SBST56', lastName: 'Whitcombe' });
  await traveller.press('button', 'Download tickets');
  // Both passengers have the same stations although their trains differ, so only the names tell
  // the tickets apart.
  const route = '7015400-8727100';
  await seeEqual(
    () => readTickets(traveller),
    [`Whitcombe/Nora ${route}`, `Verhaege/Tomas ${route}`],
  );

  await traveller.press('button', 'Go back');
  const cards = page.getByRole('button', { name: 'View your tickets' });
  // The second card belongs to Tomas. It must open his ticket alone, whereas the download before
  // opened both.
  await cards.nth(1).click();
  await seeBarcode(traveller);
  await seeEqual(() => readTickets(traveller), [`Verhaege/Tomas ${route}`]);
  // One heading with his name means that he isn't listed twice.
  assert.equal(await traveller.find('heading', 'Tomas Verhaege').count(), 1);
});

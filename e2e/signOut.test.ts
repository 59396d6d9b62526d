/*
 * Checks that signing out is final, even when answers to earlier requests arrive afterwards. Both
 * tests sign in, hold the answers of the identity service, start requests, sign out and then
 * release the answers. The first also compares everything stored before and after. Since the
 * absence of a late effect can't be awaited, both pause before they look.
 */
import assert from 'node:assert/strict';

import { SAMPLE_PASSWORD, sampleCustomers } from '../simulator/samples/customers';
import { addBooking, signIn, startAsGuest, untilSaved } from './steps';
import { test } from './traveller';
import type { Traveller } from './traveller';

/** A customer who isn't a passenger of anybody else's booking. */
const customer = sampleCustomers.tier4;
/**
 * Belongs to the guest and not to the account, so it has to survive the sign-out.
 */
const addedByHand = { reference: 'WHLC38', lastName: 'Carvalho' };

/** Everything that stays stored after the page is closed, by the app or its packages. */
const readStoredTexts = ({ page }: Traveller) =>
  page.evaluate(async () => {
    // Turns a database request into a promise, so that the loops below can wait for one at a time.
    const settle = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error ?? new Error('Unreadable'));
      });
    const entries: unknown[] = [
      document.cookie,
      ...[localStorage, sessionStorage].map(Object.entries),
    ];
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await settle(indexedDB.open(name));
      for (const store of database.objectStoreNames) {
        const reading = database.transaction(store).objectStore(store);
        // The second request is made as soon as the first succeeds, while the transaction is still
        // active. Waiting for anything else in between would let the transaction end. Keys are
        // read as well, because they can contain data too.
        entries.push(await settle(reading.getAllKeys()), await settle(reading.getAll()));
      }
      database.close();
    }
    // Quotation marks inside stored strings get a backslash here, so a name and its value can be
    // parted by \":\" and not just by ":". The \W+ in the card pattern below covers both.
    return JSON.stringify(entries);
  });

/** A signed token starts with its header, which is JSON. */
const TOKEN = /eyJ[\w-]+\.[\w-]+/;

/**
 * Kept apart from ACCOUNT because these must not be stored even while the customer is signed in.
 */
const PASSWORD_OR_PASS_PHRASE = new RegExp(
  `${SAMPLE_PASSWORD}|${customer.secondContact?.passphrase}`,
);

/** Data that identifies the customer or opens his bookings. */
const ACCOUNT = [
  TOKEN,
  ...[customer.email, customer.customerId, customer.lastName].map(
    text => new RegExp(`${text}`, 'i'),
  ),
  new RegExp(`${customer.profile?.loyalty?.membershipNumber}`),
  /digitalCardImageBase64\W+iVBOR/,
  /TR2\d{3}/,
];

test('responses after a sign-out don’t sign anybody in, and no data of the account is left', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await addBooking(traveller, addedByHand);
  await traveller.press('button', 'Go back');
  await signIn(traveller, customer);
  await traveller.press('tab', 'Your bookings');
  const accountBookings = page.getByTestId(/^upcomingBooking-TR/);
  await accountBookings.first().click();
  await traveller.press('button', 'Download tickets');
  await page.getByTestId('barcodeHolder').first().waitFor();
  // The card and the barcodes have to be stored before the first reading, or their patterns would
  // find nothing there.
  await untilSaved(traveller, 'user', 'digitalCardImageBase64":"iVBOR');
  await untilSaved(traveller, 'bookingsVireo', 'barcode');
  const storedBefore = await readStoredTexts(traveller);
  // Shows that the patterns do find the data while it is there; otherwise their silence after the
  // sign-out would prove nothing.
  for (const trace of ACCOUNT) assert.match(storedBefore, trace);
  assert.doesNotMatch(storedBefore, PASSWORD_OR_PASS_PHRASE);
  await traveller.press('button', 'Go back');
  await traveller.press('button', 'Go back');

  // From here on the answers of this service are held. Opening "Past" and "More" starts the two
  // requests that must still be open when the customer logs out.
  await traveller.changeWorld({ faults: [{ kind: 'hold', service: 'identity' }] });
  await traveller.press('tab', 'Past');
  await traveller.findHeldAnswer('identityBookings');
  await traveller.press('tab', 'More');
  await traveller.findHeldAnswer('customer');
  await traveller.press('menuitem', 'Log out');
  await traveller.see('Have an account?');
  // The fault is lifted first, so that new requests aren't held, and then the waiting answers are
  // released, after the sign-out has become visible.
  await traveller.changeWorld({ faults: [] });
  await traveller.letGoAnswers();

  await traveller.press('tab', 'Your bookings');
  await traveller.press('tab', 'Upcoming');
  await page.getByTestId(`upcomingBooking-${addedByHand.reference}`).waitFor();
  // Long enough for late responses to be handled and saved.
  await page.waitForTimeout(1000);
  assert.equal(await accountBookings.count(), 0);
  const stored = await readStoredTexts(traveller);
  // The guest's booking must still be there, which also shows that the reading wasn't empty.
  assert.match(stored, new RegExp(addedByHand.reference));
  for (const trace of [...ACCOUNT, PASSWORD_OR_PASS_PHRASE]) assert.doesNotMatch(stored, trace);
  await traveller.press('tab', 'More');
  await traveller.see('Have an account?');
});

test('a customer who signs out during a refresh stays signed out', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  const { email } = sampleCustomers.tier2;
  await signIn(traveller, { email });
  // The reload has to find the customer in storage, or the app would start without one.
  await untilSaved(traveller, 'user', email);
  await page.reload();

  await traveller.press('tab', 'More');
  await traveller.find('menuitem', 'Log out').waitFor();
  await traveller.changeWorld({ faults: [{ service: 'identity', kind: 'hold' }] });
  // Going to the home tab starts the refresh, whose customer request is then held during the
  // sign-out.
  await traveller.press('tab', 'Home');
  await traveller.findHeldAnswer('customer');
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Log out');
  await page.getByTestId('button-action-loginButton').waitFor();
  await traveller.letGoAnswers();
  await page.waitForTimeout(500);
  assert.equal(await traveller.find('menuitem', 'Log out').count(), 0);
});

/*
 * Lets a session run out by moving the clock two hours ahead, and checks what the customer keeps
 * when the renewal is delayed, refused, or blocked by a changed password. The app's state is
 * changed through the simulated world, then the screens are checked for the customer and the
 * tickets. Where the way back in matters, readSignIns tells from the recorded requests whether the
 * session was renewed or a new sign-in took place.
 */
import assert from 'node:assert/strict';

import { sampleCustomers } from '../simulator/samples/customers';
import { scenarios } from '../simulator/scenarios';
import { signIn, startAsGuest, untilSaved } from './steps';
import { test, waitFor } from './traveller';
import type { Traveller } from './traveller';

const HOUR_MS = 3_600_000;
const { tier2, twoHundredBookings } = sampleCustomers;

/**
 * Accepts either label of the button, so that the same steps work on a first visit and when the
 * tickets are opened again.
 */
async function openTickets({ page }: Traveller, reference: string): Promise<void> {
  await page.getByTestId('tab-YourBookingsScreen').click();
  await page.getByTestId(`upcomingBooking-${reference}`).click();
  await page.getByRole('button', { name: /^(Download|View your) tickets$/ }).click();
  await page.getByTestId('barcodeHolder').first().waitFor();
}

const seeCustomer = async (traveller: Traveller, { firstName, lastName }: typeof tier2) => {
  await traveller.press('tab', 'More');
  await traveller.see(`${firstName} ${lastName}`);
};

/**
 * The parts of a recorded request that readSignIns uses. It leaves out those with the result
 * 'drop', then removes the first of the rest, which belongs to the test's own sign-in:
 * USER_SRP_AUTH followed by REFRESH_TOKEN_AUTH becomes just REFRESH_TOKEN_AUTH.
 */
type SignIn = { result: unknown; body: { AuthFlow: string } };

/** The app's token requests to the user pool since the last sign-in. */
const readSignIns = async (traveller: Traveller) =>
  (await traveller.readRecords())
    .filter(({ name }) => name === 'InitiateAuth')
    .map(({ data }) => data as SignIn)
    .filter(({ result }) => result !== 'drop')
    .map(({ body }) => body.AuthFlow)
    .slice(1);

test('a session that expires offline loses nothing, and is renewed when the network is back', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, twoHundredBookings);
  await openTickets(traveller, 'MNY001');
  await untilSaved(traveller, 'user', twoHundredBookings.email);
  // The bookings may be saved before their barcodes are, and without those the tickets couldn't be
  // shown offline.
  await untilSaved(traveller, 'bookingsVireo', 'barcode');

  // Both change at once, so that the app can't renew the session between the clock's jump and the
  // loss of the network.
  await traveller.changeWorld({ offline: true, clockOffset: 2 * HOUR_MS });
  await page.reload();
  await seeCustomer(traveller, twoHundredBookings);
  await openTickets(traveller, 'MNY001');

  await traveller.changeWorld({ offline: false });
  await traveller.press('tab', 'Your bookings');
  await traveller.press('button', 'Load more');
  await page.getByTestId('upcomingBooking-MNY020').waitFor({ state: 'attached' });
  await seeCustomer(traveller, twoHundredBookings);
  // The set allows several renewals but no other kind of sign-in. An empty list fails too, so at
  // least one renewal is required.
  assert.deepEqual(new Set(await readSignIns(traveller)), new Set(['REFRESH_TOKEN_AUTH']));
});

test('if the pool refuses to renew a session, the customer is signed in again in the background', async t => {
  const traveller = await startAsGuest(t);
  await signIn(traveller, tier2);
  await traveller.press('tab', 'Your bookings');
  await traveller.page.getByTestId('upcomingBooking-TR0001').waitFor();

  // Offline, so that no running request is affected by half of the change.
  await traveller.changeWorld({ offline: true });
  // Waits until the app itself knows that it is offline, not just the simulated network.
  await untilSaved(traveller, 'connectionState', '"isConnected":false');
  await traveller.changeWorld({
    offline: false,
    clockOffset: 2 * HOUR_MS,
    faults: scenarios['session-refused'].faults,
  });
  await traveller.press('tab', 'Past');
  await traveller.see('No past bookings');
  await waitFor('a sign-in after the refusal', async () => {
    const signIns = await readSignIns(traveller);
    const refusal = signIns.indexOf('REFRESH_TOKEN_AUTH');
    // Searching from the refusal onwards ignores earlier password sign-ins. The check for 0 is
    // needed because indexOf gives -1 if there was no renewal, and includes would then start at
    // the last entry.
    return refusal >= 0 && signIns.includes('USER_SRP_AUTH', refusal);
  });
  await seeCustomer(traveller, tier2);
});

test('after a password change elsewhere the customer is signed out, and keeps the tickets', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, tier2);
  await openTickets(traveller, 'TR0001');
  await untilSaved(traveller, 'user', tier2.email);
  await untilSaved(traveller, 'bookingsVireo', 'barcode');
  // At the second start, guests are asked to sign in. But a slow start learns of the refusal too late.
  await page.reload();
  await traveller.find('tab', 'More').waitFor();

  await traveller.changeWorld({
    clockOffset: 2 * HOUR_MS,
    faults: scenarios['password-changed'].faults,
  });
  await page.reload();
  await traveller.press('tab', 'More');
  await traveller.see('Have an account?');
  // count doesn't wait, so it relies on the line above having seen the signed-out menu.
  assert.equal(await traveller.find('menuitem', 'Log out').count(), 0);
  await page.reload();
  // The customer is signed out by now, so the tickets have to come from what the phone has saved.
  await openTickets(traveller, 'TR0001');
});

import assert from 'node:assert/strict';
import { sampleCustomers } from '../simulator/samples/customers';
import { scenarios } from '../simulator/scenarios';
import { signIn, startAsGuest, untilSaved } from './steps';
import { test } from './traveller';
import type { Traveller } from './traveller';

const HOUR_MS = 3_600_000;
const { email, firstName, lastName } = sampleCustomers.tier2;

async function openTickets({ page }: Traveller): Promise<void> {
  await page.getByTestId('tab-YourBookingsScreen').click();
  await page.getByTestId('upcomingBooking-TR0001').click();
  await page.getByRole('button', { name: /^(Download|View your) tickets$/ }).click();
  await page.getByTestId('barcodeHolder').first().waitFor();
}

test('a session that has expired renews itself, and when it can’t the traveller is a guest with tickets', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, { email });
  await traveller.see(`${firstName} ${lastName}`);
  await openTickets(traveller);
  await untilSaved(traveller, 'user', email);
  await untilSaved(traveller, 'bookingsVireo', 'barcode');

  await traveller.changeWorld({ clockOffset: 2 * HOUR_MS });
  await page.reload();
  await traveller.press('tab', 'More');
  await traveller.find('menuitem', 'Log out').waitFor();
  const { data } = await traveller.findRecord('requests', 'InitiateAuth');
  assert.equal((data as { body: { AuthFlow: string } }).body.AuthFlow, 'REFRESH_TOKEN_AUTH');

  await traveller.changeWorld({
    clockOffset: 4 * HOUR_MS,
    faults: scenarios['password-changed'].faults,
  });
  await page.reload();
  await traveller.press('tab', 'More');
  await traveller.see('Have an account?');
  assert.equal(await traveller.find('menuitem', 'Log out').count(), 0);
  await openTickets(traveller);
});

/*
 * Requests a password reset and follows the mailed link to the page for a new password. The mail
 * is read from the simulator's records, and the link is opened from its own page beside the app.
 */
import assert from 'node:assert/strict';

import { sampleCustomers } from '../simulator/samples/customers';
import { openSignIn, startAsGuest } from './steps';
import { test } from './traveller';

const { email } = sampleCustomers.tier2;

test('a customer who has forgotten the password gets a link for a new one', async t => {
  const traveller = await startAsGuest(t);
  await openSignIn(traveller);
  await traveller.press('button', 'Forgotten your password?');
  await traveller.page.getByTestId('text-input-email').fill(email);
  await traveller.press('button', 'Send reset link');
  await traveller.see('An email has been sent');
  await traveller.see(email);
  const mails = (await traveller.readRecords()).filter(({ service }) => service === 'mail');
  // Comparing the whole list also rules out a second mail or another recipient.
  assert.deepEqual(
    mails.map(({ data }) => (data as { to: string }).to),
    [email],
  );
  const recorder = await traveller.page.context().newPage();
  await recorder.goto('/_simulator/');
  // The wait for the popup has to begin before the click, or the event could be missed.
  const opened = recorder.waitForEvent('popup');
  await recorder.getByRole('link', { name: 'Open the link' }).click();
  await (await opened).getByRole('heading', { name: 'Choose a new password' }).waitFor();

  await traveller.press('button', 'Close');
  await traveller.see('Have an account?');
});

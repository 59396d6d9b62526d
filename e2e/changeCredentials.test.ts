/*
 * Changes the password and the e-mail address of sample customers, with the refusals on the way.
 * Each form is first sent with a wrong current password, then with the right one. Afterwards the
 * tests check that the app uses the new credentials: for the password by a renewed session in the
 * simulator's records, for the address by signing in again. Moving the simulated clock by two
 * hours replaces waiting for sessions and codes to expire.
 */
import assert from 'node:assert/strict';

import { SAMPLE_PASSWORD, sampleCustomers } from '../simulator/samples/customers';
import { scenarios } from '../simulator/scenarios';
import {
  openDetails,
  openSignIn,
  signIn,
  startAsGuest,
  submitSignIn,
  typeCredentials,
  untilSaved,
} from './steps';
import { test, waitFor } from './traveller';
import type { Traveller } from './traveller';

const HOUR_MS = 3_600_000;
const { tier1, tier2 } = sampleCustomers;

const NEW_PASSWORD = 'LanternHarbour42';
const NEW_EMAIL = 'nora@example.org';

test('a new password needs the old one, and renews the session from then on', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, tier2);
  await openDetails(traveller, 'Change password');
  // The error below the last field moves the button away while it is pressed.
  await page.getByTestId('input-password').fill('short');
  await traveller.press('button', 'Save');
  await traveller.see('Please enter a valid password');
  await page.getByTestId('input-currentPassword').fill('Lantern-Harbour-43');
  await page.getByTestId('input-password').fill(NEW_PASSWORD);
  await traveller.press('button', 'Save');
  await traveller.see('Your current password is invalid.');

  // Only the current password is typed again. The form has kept the new one after the refusal.
  await page.getByTestId('input-currentPassword').fill(SAMPLE_PASSWORD);
  await traveller.press('button', 'Save');
  await traveller.hear('Your new password has been saved');
  await traveller.find('menuitem', 'Change password').waitFor();

  // Offline, so that no running request is affected by half of the change.
  await traveller.changeWorld({ offline: true });
  // The app must have noticed the loss of the network before the world changes again, or it might
  // not react to the connection's return.
  await untilSaved(traveller, 'connectionState', '"isConnected":false');
  // Remembers how many records there are, so that the sign-in at the start of the test isn't taken
  // for the renewal.
  const { length } = await traveller.readRecords();
  // The clock, the refused session and the network change in one call, so no request can slip in
  // between with the old session still accepted.
  await traveller.changeWorld({
    offline: false,
    clockOffset: 2 * HOUR_MS,
    faults: scenarios['session-refused'].faults,
  });
  await traveller.press('tab', 'Your bookings');
  // A challenge answered with 200 after that point can only come from a new sign-in, and for that
  // the app needs the new password.
  await waitFor('a sign-in with the new password', async () =>
    (await traveller.readRecords())
      .slice(length)
      .some(({ name, data }) => name === 'RespondToAuthChallenge' && isAccepted(data)),
  );
  await traveller.press('tab', 'More');
  await traveller.press('button', 'Go back');
  await traveller.see('Tomas Verhaege');
});

/**
 * The records hold data of unknown shape, hence the cast. 200 stands for success, and a refused
 * answer doesn't count.
 */
const isAccepted = (data: unknown) => (data as { result: unknown }).result === 200;

async function typeCode({ page }: Traveller, code: string) {
  await page.getByTestId('code-field-code').fill(code);
  await page.getByRole('button', { name: 'Verify' }).click();
}

/**
 * The test reads the mail again after asking for another code, so this has to find the latest mail
 * with that subject.
 */
const readCode = async (traveller: Traveller) =>
  (
    (await traveller.findRecord('mail', 'Confirm your new e-mail address')).data as {
      code: string;
    }
  ).code;

test('a new e-mail address applies once its code was typed, and not before', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, tier1);
  await openDetails(traveller, 'Change email');
  await page.getByTestId('input-email').fill(NEW_EMAIL);
  await page.getByTestId('input-password').fill('Lantern-Harbour-43');
  await traveller.press('button', 'Save');
  await traveller.see('Your password is incorrect.');

  await page.getByTestId('input-password').fill(SAMPLE_PASSWORD);
  await traveller.press('button', 'Save');
  await traveller.see(new RegExp(`sent to ${NEW_EMAIL}`));
  // Closing the dialog without a code must leave the old address in place.
  await traveller.press('button', 'Close');
  await traveller.see(tier1.email);

  // The form still holds the new address and the password, so saving again leads back to the code.
  await traveller.press('button', 'Save');
  await typeCode(traveller, '000000');
  await traveller.see('Code not recognised');
  // The code in the mail is the right one, but two hours later it is refused for its age.
  await traveller.changeWorld({ clockOffset: 2 * HOUR_MS });
  await typeCode(traveller, await readCode(traveller));
  await traveller.see('Your code has expired. Please request a new code.');

  // Read before the new mail is sent, to prove afterwards that the second code is a different one.
  const expired = await readCode(traveller);
  await traveller.press('link', 'Send again');
  await traveller.hear('An email has been sent');
  const code = await readCode(traveller);
  assert.notEqual(code, expired);
  await typeCode(traveller, code);
  await traveller.hear('Your email has been changed');
  await traveller.see(NEW_EMAIL);
  // An empty field shows that the form was reset after the change.
  assert.equal(await page.getByTestId('input-email').inputValue(), '');

  await traveller.press('button', 'Go back');
  await traveller.press('button', 'Go back');
  await traveller.press('menuitem', 'Log out');
  await openSignIn(traveller);
  await typeCredentials(traveller, tier1);
  await submitSignIn(traveller);
  // The old address must no longer work, or the customer would have two ways in.
  await traveller.see(/we don't recognise that username/);
  await typeCredentials(traveller, { email: NEW_EMAIL });
  await submitSignIn(traveller);
  await traveller.see('Nora Whitcombe');
});

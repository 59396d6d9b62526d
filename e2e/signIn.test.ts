import assert from 'node:assert/strict';
import { sampleCustomers } from '../simulator/samples/customers';
import { scenarios } from '../simulator/scenarios';
import { openSignIn, signIn, startAsGuest, typeCredentials, untilSaved } from './steps';
import { test } from './traveller';

const HOUR_MS = 3_600_000;
const { email, firstName, lastName } = sampleCustomers.tier2;

test('wrong passwords are refused, and too many of them lead to a new one', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await openSignIn(traveller);
  await typeCredentials(traveller, { email, password: 'Lantern-Harbour-41' });
  const submit = page.getByTestId('button-action-login').filter({ visible: true });
  await submit.click();
  await traveller.see("Sorry, we don't recognise that username or password.");

  const isLocked = page.getByText('Sorry, you’ve had too many failed login attempts.');
  while (!(await isLocked.isVisible())) {
    await submit.click();
    await page.locator('[data-testid=button-action-login][aria-busy=false]:visible').waitFor();
  }
  await page.getByRole('alert').getByText('Forgotten your password?').click();
  await traveller.find('heading', 'RESET YOUR PASSWORD').waitFor();
});

test('a session that has expired renews itself, and when it can’t the traveller is a guest', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, { email });
  await traveller.see(`${firstName} ${lastName}`);
  await untilSaved(traveller, 'user', email);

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
});

test('whoever has forgotten her password is sent a link for a new one', async t => {
  const traveller = await startAsGuest(t);
  await openSignIn(traveller);
  await traveller.press('button', 'Forgotten your password?');
  await traveller.page.getByTestId('text-input-email').fill(email);
  await traveller.press('button', 'Send reset link');
  await traveller.see('An email has been sent');
  await traveller.see(email);
  const mails = (await traveller.readRecords()).filter(({ service }) => service === 'mail');
  assert.deepEqual(
    mails.map(({ data }) => (data as { to: string }).to),
    [email],
  );

  await traveller.press('button', 'Close');
  await traveller.see('Have an account?');
});

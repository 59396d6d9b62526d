/*
 * Signs in through the visible form, once with a wrong password until the account is locked, and
 * once from the invitation shown after a reload. Both paths wait for what the form shows before
 * they go on.
 */
import { sampleCustomers } from '../simulator/samples/customers';
import {
  openSignIn,
  startAsGuest,
  submitSignIn,
  typeCredentials,
  untilFirstStartSaved,
} from './steps';
import { test } from './traveller';

const { email } = sampleCustomers.tier2;

test('wrong passwords are refused, and after too many the traveller is asked to set a new one', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await openSignIn(traveller);
  await typeCredentials(traveller, { email, password: 'Lantern-Harbour-41' });
  await submitSignIn(traveller);
  await traveller.see("Sorry, we don't recognise that username or password.");

  const isLocked = page.getByText('Sorry, you’ve had too many failed login attempts.');
  // The number of attempts isn't fixed: the same form is sent until the message about too many
  // attempts appears.
  while (!(await isLocked.isVisible())) {
    await submitSignIn(traveller);
    // The button is busy while an attempt is being answered, so this keeps attempts from
    // overlapping.
    await page.locator('[data-testid=button-action-login][aria-busy=false]:visible').waitFor();
  }
  await page.getByRole('alert').getByText('Forgotten your password?').click();
  await traveller.find('heading', 'RESET YOUR PASSWORD').waitFor();
});

test('after accepting the invitation to sign in, the customer returns to the home tab', async t => {
  const traveller = await startAsGuest(t);
  await untilFirstStartSaved(traveller);
  await traveller.page.reload();
  await traveller.press('button', 'Log in');
  await traveller.find('heading', 'Save time on your bookings').waitFor({ state: 'hidden' });
  await typeCredentials(traveller, { email });
  // The return key leads to the password, and from there signs in.
  await traveller.find('textbox', 'Email').press('Enter');
  // The :focus part waits until Enter has moved the focus here; a plain locator would focus the
  // field by itself.
  await traveller.page.locator('[data-testid=input-password]:focus').press('Enter');
  await traveller.find('textbox', 'Email').waitFor({ state: 'hidden' });
  await traveller.page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
});

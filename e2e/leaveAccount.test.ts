/*
 * Takes one member through three steps: she stops earning points, leaves the club and deletes the
 * account. Each is confirmed with the password through `confirmByPassword`, and the deletion comes
 * last because the other two need the account. At the end, nothing that identifies her may be
 * left.
 */
import { SAMPLE_PASSWORD, sampleCustomers } from '../simulator/samples/customers';
import { signIn, startAsGuest, untilNoTraceOf } from './steps';
import { test } from './traveller';
import type { Traveller } from './traveller';

/**
 * Uses the right password unless the caller passes another. Only the visible field and button are
 * taken, as an action on several matches would fail.
 */
async function confirmByPassword(traveller: Traveller, password = SAMPLE_PASSWORD) {
  await traveller.page.getByTestId('input-password').filter({ visible: true }).fill(password);
  await traveller.page.getByTestId('button-action-leave').filter({ visible: true }).click();
}

test('a member stops earning, leaves the club and deletes the account, and the phone forgets her', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  const customer = sampleCustomers.tier2;
  await signIn(traveller, customer);
  await traveller.press('menuitem', 'Your account');
  await traveller.press('menuitem', 'Account options');

  await traveller.press('button', 'Stop earning Reward points');
  await confirmByPassword(traveller, 'wrong');
  await traveller.see('Your password is incorrect.');
  // `fill` replaces the wrong password that is still in the field, so the same sheet can be
  // confirmed again.
  await confirmByPassword(traveller);
  await traveller.press('button', 'Back to account options');

  await traveller.press('button', 'Leave programme');
  await confirmByPassword(traveller);
  await traveller.press('button', 'Back to account options');
  await traveller.find('button', 'Join for free').waitFor();

  await traveller.press('button', 'Delete your account');
  await confirmByPassword(traveller);
  await traveller.see('Your account has been deleted');
  // The app may be closed now, and somebody else may hold the phone.
  const { email, customerId, lastName } = customer;
  // Checked before the way home is pressed, so the data must be gone without any further step by
  // the user.
  await untilNoTraceOf(traveller, [email, customerId, String(lastName), SAMPLE_PASSWORD]);

  await traveller.press('button', 'Return to home');
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
});

/*
 * Opens the account pages of two sample customers in one visit. The first looks at one payment
 * card and deletes another, which must still be gone after a reload. The second, after a change of
 * account, sees subscription passes in five states.
 */
import { sampleCustomers } from '../simulator/samples/customers';
import { signIn, startAsGuest } from './steps';
import { test } from './traveller';
import type { Traveller } from './traveller';

async function openCards(traveller: Traveller): Promise<void> {
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Your account');
  await traveller.press('menuitem', 'Payment cards');
}

test('a deleted card stays away after a reload, and passes show their state', async t => {
  // Passes are sold on the continent.
  const traveller = await startAsGuest(t, { address: { region: 'BE', language: 'en' } });

  await signIn(traveller, sampleCustomers.cardHolder);
  await openCards(traveller);
  await traveller.press('button', /Visa \*{4} 1234/);
  await traveller.press('button', 'View details');
  await traveller.see('Old Quay');
  // More than one button can be called Close, and the last one belongs to the details opened last.
  await traveller.find('button', 'Close').last().click();
  await traveller.press('button', /Mastercard \*{4} 5511/);
  await traveller.press('button', 'Delete');
  await traveller.press('button', 'Delete card');
  await traveller.hear('Your card ending in **** 5511 has been deleted.');

  await traveller.page.reload();
  await openCards(traveller);
  // The other card shows that the list has loaded. Before that, the deleted card would be absent
  // in any case.
  await traveller.see('Visa **** 1234');
  await traveller.find('button', /5511/).waitFor({ state: 'detached' });

  await traveller.press('button', 'Go back');
  await traveller.press('button', 'Go back');
  await traveller.press('menuitem', 'Log out');
  await signIn(traveller, sampleCustomers.passHolder);
  await traveller.press('menuitem', 'Subscription pass');
  await traveller.press('menuitem', 'View subscriptions');
  // Expressions are used for the states whose text goes on after these words.
  for (const state of ['Active', /^Expires in/, /^Starting in/, 'Pending payment', /^Expired/]) {
    await traveller.see(state);
  }
});

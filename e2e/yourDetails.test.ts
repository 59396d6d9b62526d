/*
 * Changes a customer's details through the forms, reloads the page and reads them back. Both tests
 * wait for the saved copy of the user before they reload, and take the value on the reopened form
 * as proof that the change was kept. Text fields are found by their accessible names, apart from
 * the passphrase, which has a test id.
 */
import assert from 'node:assert/strict';

import { sampleCustomers } from '../simulator/samples/customers';
import { openDetails, signIn, startAsGuest, untilSaved } from './steps';
import { test } from './traveller';
import type { Traveller } from './traveller';

const field = (traveller: Traveller, name: string | RegExp) => traveller.find('textbox', name);

/**
 * Reads the value once, as soon as the field exists, so it suits values that appear together with
 * their field.
 */
async function seeValue(traveller: Traveller, name: string | RegExp, value: string) {
  await field(traveller, name).waitFor();
  assert.equal(await field(traveller, name).inputValue(), value);
}

test('personal information is corrected, and is still there after a reload', async t => {
  const traveller = await startAsGuest(t);
  await signIn(traveller, sampleCustomers.tier1);
  await openDetails(traveller, 'Personal information');
  await field(traveller, /^Town/).fill('');
  await traveller.press('button', 'Save');
  await traveller.see('Please complete the following fields');

  // The refused form is still open, so it is completed in place.
  await field(traveller, /^Town/).fill('Bristol');
  await field(traveller, /^First name/).fill('Eleonora');
  await traveller.press('button', 'Save');
  await traveller.hear('Your account has been updated.');
  // The message alone doesn't show that the new town is stored, and a reload too early could bring
  // back the old one.
  await untilSaved(traveller, 'user', 'Bristol');

  await traveller.page.reload();
  await traveller.press('tab', 'More');
  await traveller.see('Eleonora Whitcombe');
  await openDetails(traveller, 'Personal information');
  await seeValue(traveller, /^Town/, 'Bristol');
});

test('a second contact is kept, its phrase by the service alone', async t => {
  const traveller = await startAsGuest(t);
  await signIn(traveller, sampleCustomers.tier1);
  await openDetails(traveller, 'Second contact');
  await field(traveller, /^Contact’s name/).fill('Ines Carvalho');
  await traveller.page.getByTestId('input-passphrase').fill('two grey owls');
  await traveller.press('button', 'Save');
  await traveller.hear('Your second contact has been updated.');
  await untilSaved(traveller, 'user', 'Ines Carvalho');

  await traveller.page.reload();
  await openDetails(traveller, 'Second contact');
  await seeValue(traveller, /^Contact’s name/, 'Ines Carvalho');
  // Unlike seeValue this keeps looking until the phrase is in the field's value attribute, so the
  // phrase may arrive later than the field.
  await traveller.page
    .getByTestId('input-passphrase')
    .and(traveller.page.locator('[value="two grey owls"]'))
    .waitFor();
});

/*
 * Signs in a customer outside the club, joins, and waits until the digital card shows its code,
 * which comes after joining.
 */
import { sampleCustomers } from '../simulator/samples/customers';
import { joinClub, signIn, startAsGuest } from './steps';
import { test } from './traveller';

test('a customer joins the club on the More tab, and has a card', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, sampleCustomers.outsideTheClub);
  await joinClub(traveller);
  await traveller.press('button', 'Digital card');
  await page.getByTestId('digitalCard-code').waitFor();
});

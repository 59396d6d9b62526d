import { sampleCustomers } from '../simulator/samples/customers';
import { signIn, startAsGuest } from './steps';
import { test } from './traveller';

test('a customer joins the club on the More tab, and has a card', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, sampleCustomers.outsideTheClub);
  await traveller.press('button', 'Join now');

  const joinNow = page.getByTestId('button-action-submit');
  await joinNow.click();
  await traveller.see('You must confirm your age');
  await page.getByRole('checkbox', { name: 'I am 16 years or over' }).click();
  await joinNow.click();
  await traveller.see('You have joined our reward programme');
  await traveller.press('button', 'Back to account options');

  await traveller.find('menuitem', 'Club rewards').waitFor();
  await traveller.press('button', 'Digital card');
  await page.getByTestId('digitalCard-code').waitFor();
});

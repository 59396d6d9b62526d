/*
 * Moves loyalty points by sharing, claiming, exchanging and spending them, and checks what the
 * member sees afterwards. Most tests sign in, act on one screen and then read the exact balance on
 * the statement screen, so the result is confirmed away from where it was caused. The expected
 * balances follow from the sample customers' starting points, such as 1240 for tier1 and 2450 for
 * tier2, and change with them.
 */
import assert from 'node:assert/strict';

import { sampleCustomers } from '../simulator/samples/customers';
import { findStatementItems, openScreen, seeClaim, signIn, startAsGuest } from './steps';
import { seeEqual, test } from './traveller';
import type { Traveller } from './traveller';

const { tier1, tier2, tier5 } = sampleCustomers;

/**
 * The anchors make the whole text match, so that waiting for 50 isn't satisfied by 2450. Covered
 * screens may hold the same element, hence the filter for visible ones.
 */
const seeBalance = ({ page }: Traveller, points: number) =>
  page
    .getByTestId('corvantaText-rewardPoints_points')
    .filter({ hasText: new RegExp(`^${points}$`), visible: true })
    .first()
    .waitFor();

/**
 * Sends 200 points and returns without waiting for an outcome, because callers expect different
 * ones: a success, an unknown result or a warning about an earlier transfer.
 */
async function sharePoints(traveller: Traveller): Promise<void> {
  await openScreen(traveller, 'ShareYourPointsScreen');
  await traveller.find('button', /^How many points/).click();
  await traveller.find('listbox', /^How many points/).selectOption('200');
  await traveller.find('textbox', /^Recipient/).fill('40118271');
  await traveller.press('button', 'Send points');
}

test('shared points leave one member and reach the other, and both see it in the statement', async t => {
  const traveller = await startAsGuest(t);
  await signIn(traveller, tier1);
  await openScreen(traveller, 'PointsStatementScreen');
  await seeBalance(traveller, 1240);
  await sharePoints(traveller);
  await traveller.see('Your points are on their way');
  await traveller.press('button', 'Ok');
  await traveller.press('button', 'Go back');
  // 1240 - 200 = 1040.
  await seeBalance(traveller, 1040);

  await traveller.press('tab', 'More');
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Log out');
  await signIn(traveller, tier2);
  await openScreen(traveller, 'PointsStatementScreen');
  // The recipient had 2450 points, and 2450 + 200 = 2650. The newest entry is expected at the top
  // of the statement.
  await seeBalance(traveller, 2650);
  await findStatementItems(traveller)
    .first()
    .getByText('Points received from another member')
    .waitFor();
  await findStatementItems(traveller).first().getByText('+200').waitFor();
});

test('who shares points again after a tunnel learns that they have left, even if the app was closed since', async t => {
  const traveller = await startAsGuest(t);
  await signIn(traveller, tier1);
  await traveller.changeWorld({ faults: [{ kind: 'hold', operation: 'shareIdentityPoints' }] });
  await sharePoints(traveller);
  // The order matters. The transfer has been answered before the network goes, and the answer is
  // let go only when it can't arrive any more. The points have left, but the app can't know.
  await traveller.findHeldAnswer('shareIdentityPoints');
  await traveller.changeWorld({ offline: true, faults: [] });
  await traveller.letGoAnswers();
  await traveller.see(/^We don't know yet if this went through/);

  await traveller.closeApp();
  await traveller.changeWorld({ offline: false });
  await traveller.openApp();
  await sharePoints(traveller);
  await traveller.see('200 points have recently left your account.');
  await traveller.press('button', 'Cancel');
  await openScreen(traveller, 'PointsStatementScreen');
  // 1240 - 200 = 1040 shows that the points left once. A second transfer would have left 840.
  await seeBalance(traveller, 1040);
});

test('a missing journey is claimed from the statement, and is pending in the next one', async t => {
  const traveller = await startAsGuest(t);
  // A locator looks for its element at each use, so it can be defined before the form is open and
  // serves both attempts.
  const reference = traveller.find('textbox', /^Booking reference/);
  await signIn(traveller, tier1);
  await openScreen(traveller, 'PointsStatementScreen');
  await findStatementItems(traveller).first().waitFor();
  await traveller.press('button', 'Transaction missing?');
  // A refused claim must leave the form open, because the next reference is typed into the same
  // field.
  await reference.fill('WRONG1');
  await traveller.press('button', 'Claim points');
  await traveller.see("Sorry, we couldn't add your points right now.");
  await reference.fill('PST001');
  await traveller.press('button', 'Claim points');
  await seeClaim(traveller, 'PST001');
});

test('points are exchanged with the hotel group until too few are left', async t => {
  const traveller = await startAsGuest(t);
  await signIn(traveller, tier5);
  await openScreen(traveller, 'PartnerOffersScreen');
  await traveller.press('button', 'Exchange points');
  // JavaScript can read this as the number 1000, but it isn't made of digits alone and must be
  // refused.
  await traveller.find('textbox', /^Accor Live Limitless/).fill('1e3');
  await traveller.press('button', 'Convert Club Corvanta points');
  await traveller.see('Please enter your membership number');
  // As a number this would lose its leading zeros and be rounded, since it is above the largest
  // safe integer, 9007199254740991. It has to be handled as text.
  await traveller.find('textbox', /^Accor Live Limitless/).fill('0099999999999999999');
  await traveller.press('button', 'Convert Club Corvanta points');
  await traveller.see(/^Your Club Corvanta points have been converted/);
  await traveller.press('button', 'OK');

  await traveller.press('button', 'Exchange points');
  await traveller.see('Sorry, you dont have enough points to exchange');
  await traveller.press('button', 'Close');
  await openScreen(traveller, 'PointsStatementScreen');
  await seeBalance(traveller, 50);
});

test('the shop for points knows the member, and the ticket is in her account', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await signIn(traveller, tier2);
  await openScreen(traveller, 'SpendRewardPointsScreen');
  const shop = page.frameLocator('iframe').first();
  await shop.getByRole('button', { name: 'Continue', exact: true }).click();
  // Passed as a function so that the field can be read again until the shop has filled it in.
  await seeEqual(() => shop.getByLabel('Last name').inputValue(), 'Verhaege');
  await shop.getByRole('button', { name: 'Continue to payment' }).click();
  // parseInt stops at the first character that isn't a digit, so '850 points' gives 850.
  const price = parseInt(await shop.getByText(/^\d+ points$/).innerText(), 10);
  await shop.getByRole('button', { name: 'Pay with points' }).click();
  await shop.getByText('Your booking is').waitFor();
  const reference = await shop.getByText(/^[A-Z]{6}$/).innerText();
  // With a price of 0, the balance check below would pass although nothing had been paid.
  assert.ok(price > 0);

  await traveller.press('button', 'Go back');
  await traveller.press('menuitem', 'Log out');
  await signIn(traveller, tier2);
  await openScreen(traveller, 'PointsStatementScreen');
  // A price of 850, for example, would leave 2450 - 850 = 1600.
  await seeBalance(traveller, 2450 - price);
  await traveller.press('tab', 'Your bookings');
  // It is enough that the card exists in the list. It needn't be visible.
  await page.getByTestId(`upcomingBooking-${reference}`).waitFor({ state: 'attached' });
});

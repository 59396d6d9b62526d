/*
 * Drags the row of club cards left twice with a mouse, once short and once long, and checks that
 * each drag brings just the next card to the middle.
 */
import { sampleCustomers } from '../simulator/samples/customers';
import { openScreen, seeInMiddle, signIn, startAsGuest } from './steps';
import { test } from './traveller';

test('a mouse turns one page at a time, however long the drag, and may start on an icon', async t => {
  const traveller = await startAsGuest(t, { hasTouch: false });
  const { page } = traveller;
  await signIn(traveller, sampleCustomers.tier1);
  await openScreen(traveller, 'ClubLevelsScreen');
  const badge = page.getByTestId('clubCard-Tier1').locator('svg').nth(1);
  await badge.hover();
  const { x = 0, y = 0 } = (await badge.boundingBox()) ?? {};
  await page.mouse.down();
  // The pointer rests on the middle of the badge and x is its left edge, so this drag covers 60
  // pixels plus half the badge.
  await page.mouse.move(x - 60, y + 20, { steps: 4 });
  await page.mouse.up();
  await seeInMiddle(page.getByTestId('clubCard-Tier2'));

  // From 380 to 10 is 370 pixels, yet the row may only go from Tier2 to Tier3.
  await page.mouse.move(380, y + 20);
  await page.mouse.down();
  await page.mouse.move(10, y + 20, { steps: 4 });
  await page.mouse.up();
  await seeInMiddle(page.getByTestId('clubCard-Tier3'));
});

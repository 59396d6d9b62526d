/*
 * Opens and closes the gallery's accordion sections by mouse and by keyboard, and then walks
 * through their headers with Tab. The steps build on each other: the loops need every section
 * closed at the start and leave it closed, which is also what lets Tab go straight from one header
 * to the next.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { openGallery } from './openGallery';
import { seeEqual, test } from './traveller';

const getHeaders = (page: Page) => page.getByTestId('accordion').locator('[aria-expanded]');

test('the gallery’s sections can be opened and closed by mouse and keyboard', async t => {
  const { page } = await openGallery(t);
  const headers = getHeaders(page);
  // The last sections are drawn after the first ones have been painted.
  await headers.filter({ hasText: 'RewardBannerButton' }).waitFor();
  const names = await headers.allInnerTexts();
  const isOpen = async (index: number) =>
    (await headers.nth(index).getAttribute('aria-expanded')) === 'true';
  const open = await Promise.all(names.map((_, index) => isOpen(index)));
  assert.ok(names.length > 20);
  assert.deepEqual(
    names.filter((_, index) => open[index]),
    ['Avatar'],
  );

  // Avatar starts open, so this closes it. Otherwise the first click in the loop would close it
  // instead of opening it.
  await headers.first().click();
  for (const index of names.keys()) {
    await headers.nth(index).click();
    assert.equal(await isOpen(index), true, `${names[index]} opens`);
    await headers.nth(index).click();
    assert.equal(await isOpen(index), false, `${names[index]} closes`);
  }

  for (const index of names.keys()) {
    await headers.nth(index).press('Enter');
    assert.equal(await isOpen(index), true, `${names[index]} opens by keyboard`);
    await headers.nth(index).press('Space');
    assert.equal(await isOpen(index), false, `${names[index]} closes by keyboard`);
  }
  // Until a section has closed, the keyboard still reaches what is in it.
  const bodies = page.getByTestId('accordion').getByRole('group');
  const reachable = bodies.locator('[tabindex="0"], input').filter({ visible: true });
  await seeEqual(() => reachable.count(), 0);
  await headers.first().focus();
  // Focus is compared before Tab is pressed, so a stop inside a closed section shows up as a wrong
  // name in the next round.
  for (const name of names) {
    assert.equal(await page.evaluate(() => document.activeElement?.textContent), name);
    await page.keyboard.press('Tab');
  }
});

import assert from 'node:assert/strict';
import type { TestContext } from 'node:test';
import type { Page } from 'playwright-core';
import { sampleCustomers } from '../simulator/samples/customers';
import { signIn, trackingAnswered, untilSaved } from './steps';
import { test, Traveller } from './traveller';

async function openGallery(t: TestContext, timeZone?: string): Promise<Traveller> {
  const traveller = await Traveller.arrive(t, {
    address: { gallery: 'design' },
    world: trackingAnswered,
    timeZone,
  });
  await traveller.press('button', 'OK');
  await traveller.press('button', 'Not now');
  await traveller.find('heading', 'Rebrand').waitFor();
  return traveller;
}

const getHeaders = (page: Page) => page.getByTestId('accordion').locator('[aria-expanded]');

test('the gallery’s sections open and close by mouse and by keyboard', async t => {
  const { page } = await openGallery(t);
  const headers = getHeaders(page);
  const names = await headers.allInnerTexts();
  const isOpen = async (index: number) =>
    (await headers.nth(index).getAttribute('aria-expanded')) === 'true';
  const open = await Promise.all(names.map((_, index) => isOpen(index)));
  assert.equal(names.length, 21);
  assert.deepEqual(
    names.filter((_, index) => open[index]),
    ['Avatar'],
  );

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
  await headers.last().locator('xpath=..').getByRole('radio').first().waitFor({ state: 'hidden' });
  await headers.first().focus();
  for (const name of names) {
    assert.equal(await page.evaluate(() => document.activeElement?.textContent), name);
    await page.keyboard.press('Tab');
  }
});

/** Runs in the page, whose day can be another than ours. */
function sayDay({ months = 0, days = 0, date }: { months?: number; days?: number; date?: number }) {
  const now = new Date();
  const day = new Date(now.getFullYear(), now.getMonth() + months, (date ?? now.getDate()) + days);
  const say = (part: 'weekday' | 'month') => day.toLocaleString('en-GB', { [part]: 'long' });
  const month = `${say('month')} ${day.getFullYear()}`;
  const digits = [day.getMonth() + 1, day.getDate()].map(part => String(part).padStart(2, '0'));
  return {
    month,
    spoken: `${say('weekday')}, ${day.getDate()} ${month}`,
    written: [day.getFullYear(), ...digits].join('-'),
  };
}

for (const timeZone of ['Europe/London', 'America/New_York']) {
  test(`dates are picked as they stand, in ${timeZone}`, async t => {
    const traveller = await openGallery(t, timeZone);
    const { page } = traveller;
    await traveller.press('button', 'Calendar');
    const [single, period, inFiveDays] = await page.getByTestId('calendar').all();
    assert.ok(single && period && inFiveDays);
    const today = await page.evaluate(sayDay, {});
    const tenth = await page.evaluate(sayDay, { months: 1, date: 10 });
    const start = await page.evaluate(sayDay, { days: 5 });
    await single.getByRole('heading', { name: today.month }).waitFor();

    await single.getByRole('button', { name: tenth.spoken }).click();
    await traveller.see(`Date selected: ${tenth.written}`);
    await period.getByRole('button', { name: tenth.spoken }).click();
    await traveller.see(`Dates selected: ${today.written} -> ${tenth.written}`);
    // A return before the outbound day turns the journey round, and the newer message stays alone.
    await inFiveDays.getByRole('button', { name: today.spoken }).click();
    await traveller.see(`Dates selected: ${today.written} -> ${start.written}`);
    assert.equal(await page.getByRole('alert').count(), 1);
  });
}

test('a calendar is walked through by its arrow keys', async t => {
  const traveller = await openGallery(t);
  const { page } = traveller;
  await traveller.press('button', 'Calendar');
  const period = page.getByTestId('calendar').nth(1);
  const today = await page.evaluate(sayDay, {});
  const nextWeek = await page.evaluate(sayDay, { days: 8 });

  await period.getByRole('button', { name: today.spoken }).focus();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Enter');
  await traveller.see(`Dates selected: ${today.written} -> ${nextWeek.written}`);
});

test('a booking reference is copied, and the bar turns navy above the text', async t => {
  const { page } = await Traveller.arrive(t, {
    address: { gallery: 'shared', only: 'HeroImageWithNavBar' },
  });
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  const header = page.getByTestId(/^specimen: /).first();
  await header.getByRole('button', { name: 'Booking QWERTY' }).click();
  await header.getByRole('alert').getByText('Copied to clipboard').waitFor();
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), 'QWERTY');

  const bar = header.getByTestId('hero-nav-bar');
  const getColour = () => bar.evaluate(element => getComputedStyle(element).backgroundColor);
  assert.equal(await getColour(), 'rgba(0, 0, 0, 0)');
  await header
    .getByTestId('bookingDetails-scrollView')
    .evaluate(element => (element.scrollTop = 200));
  await page.waitForTimeout(100);
  assert.equal(await getColour(), 'rgb(0, 40, 106)');
});

test('who signs out while the avatar refreshes stays signed out', async t => {
  const traveller = await openGallery(t);
  const { page } = traveller;
  const { email } = sampleCustomers.tier2;
  await signIn(traveller, { email });
  await untilSaved(traveller, 'user', email);
  await page.reload();
  await traveller.find('heading', 'Rebrand').waitFor();

  await traveller.press('tab', 'More');
  await traveller.changeWorld({ faults: [{ service: 'identity', kind: 'hold' }] });
  await traveller.press('tab', 'Home');
  await traveller.findHeldAnswer('customer');
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Log out');
  await page.getByTestId('button-action-loginButton').waitFor();
  await traveller.letGoAnswers();
  await page.waitForTimeout(500);
  assert.equal(await traveller.find('menuitem', 'Log out').count(), 0);
});

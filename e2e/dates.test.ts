/*
 * Picks days in the gallery's calendars by mouse and keyboard and compares the announced dates
 * with ones computed in the page. sayDay supplies both the spoken name that finds a day's button
 * and the written form expected in the message, so both follow the page's clock and time zone.
 */
import assert from 'node:assert/strict';

import { openGallery } from './openGallery';
import { test } from './traveller';

/** Runs in the page, where the date may differ. */
function sayDay({ months = 0, days = 0, date }: { months?: number; days?: number; date?: number }) {
  const now = new Date();
  // The constructor carries overflow into the next month or year: five days after 29 January is 34
  // January, which becomes 3 February.
  const day = new Date(now.getFullYear(), now.getMonth() + months, (date ?? now.getDate()) + days);
  const say = (part: 'weekday' | 'month') => day.toLocaleString('en-GB', { [part]: 'long' });
  const month = `${say('month')} ${day.getFullYear()}`;
  // Months count from 0, so 5 March gives 2 + 1 and 5, padded to '03' and '05'. Building the date
  // from local parts avoids the shift to another day that a conversion to UTC could cause.
  const digits = [day.getMonth() + 1, day.getDate()].map(part => String(part).padStart(2, '0'));
  return {
    month,
    spoken: `${say('weekday')}, ${day.getDate()} ${month}`,
    written: [day.getFullYear(), ...digits].join('-'),
  };
}

// Midnight UTC is still the evening before in New York, so a date that passes through UTC would be
// a day off there.
for (const timeZone of ['Europe/London', 'America/New_York']) {
  test(`dates are picked as they stand, in ${timeZone}`, async t => {
    const traveller = await openGallery(t, timeZone);
    const { page } = traveller;
    await traveller.press('button', 'Calendar');
    const [single, period, inFiveDays] = await page.getByTestId('calendar').all();
    assert.ok(single && period && inFiveDays);
    const today = await page.evaluate(sayDay, {});
    // The 10th of next month is later than today on any day, so the period below is in order.
    const tenth = await page.evaluate(sayDay, { months: 1, date: 10 });
    const start = await page.evaluate(sayDay, { days: 5 });
    await single.getByRole('heading', { name: today.month }).waitFor();

    await single.getByRole('button', { name: tenth.spoken }).click();
    await traveller.hear(`Date selected: ${tenth.written}`);
    await period.getByRole('button', { name: tenth.spoken }).click();
    await traveller.hear(`Dates selected: ${today.written} -> ${tenth.written}`);
    // A return date before the outbound date swaps them, and only the newer message is shown.
    await inFiveDays.getByRole('button', { name: today.spoken }).click();
    await traveller.hear(`Dates selected: ${today.written} -> ${start.written}`);
    assert.ok((await page.getByRole('alert').count()) <= 1);
  });
}

test('the arrow keys move through a calendar', async t => {
  const traveller = await openGallery(t);
  const { page } = traveller;
  await traveller.press('button', 'Calendar');
  const period = page.getByTestId('calendar').nth(1);
  const today = await page.evaluate(sayDay, {});
  const nextWeek = await page.evaluate(sayDay, { days: 8 });

  await period.getByRole('button', { name: today.spoken }).focus();
  // Down moves a week and right a day, 7 + 1 = 8 days in all. From 12 March that leads to 20
  // March.
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Enter');
  await traveller.hear(`Dates selected: ${today.written} -> ${nextWeek.written}`);
});

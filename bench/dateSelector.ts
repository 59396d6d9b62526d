/*
 * Times two things in the date selector on a slowed processor: its opening from the booking field,
 * and the marking of a pressed day. Each run loads a new page on the same phone, so the opening
 * always runs the screen's code for the first time. Days are pressed in the first run only, on the
 * selector that was just opened.
 */
import type { CDPSession, Page } from 'playwright-core';

import { getMedian, press, SLOWED, startTimingWork, timeUntilPainted } from './stage';
import type { Case } from './stage';
import { answerQuestions, newPhoneWith } from './storedBookings';

const RUNS = 9;
const OPENING_AIM_MS = 350;
const DAY_AIM_MS = 100;

/** The first opening after the start, which also runs the screen's code for the first time. */
async function timeOpening(page: Page, devTools: CDPSession): Promise<number> {
  await page.getByRole('tab', { name: 'Book', exact: true }).click();
  const field = page.getByTestId('bookingMagnetField-primary-to');
  // The press below is given no target, so the pointer has to rest on the field already. The pause
  // lets work set off by the start or the hover end before timing begins.
  await field.hover();
  await page.waitForTimeout(1500);
  return timeUntilPainted(page, devTools, '[data-testid^="calendar-day-"]', () => press(page));
}

/** Each press prolongs the journey, so that several days get new marks. */
async function timeDays(page: Page, devTools: CDPSession): Promise<number[]> {
  const bookable = page.locator('[data-testid^="calendar-day-"]:enabled');
  const times: number[] = [];
  // Places count from zero among the enabled days, so these are the third, the fifth and so on up
  // to the fifteenth.
  for (const place of [2, 4, 6, 8, 10, 12, 14]) {
    const day = bookable.nth(place);
    await day.hover();
    await page.waitForTimeout(300);
    // Names this very day in its pressed state, so marks left by earlier presses can't end the
    // timing too soon.
    const outcome = `[data-testid="${await day.getAttribute('data-testid')}"][aria-pressed="true"]`;
    times.push(await timeUntilPainted(page, devTools, outcome, () => press(page)));
  }
  return times;
}

export const dateSelector: Case = async stage => {
  const { app } = stage;
  const phone = await newPhoneWith(stage);
  await answerQuestions(phone, app.address);
  const openings: number[] = [];
  const days: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const page = await phone.newPage();
    await page.goto(app.address);
    const devTools = await startTimingWork(page);
    // Slowed only after the page has loaded, and before anything is timed.
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
    openings.push(await timeOpening(page, devTools));
    // One run already gives seven times, one for each place.
    if (run === 0) days.push(...(await timeDays(page, devTools)));
    await page.close();
  }
  await phone.close();
  return [
    {
      title:
        'Date selector, slowed four times, from the press until the weeks are painted; the aim',
      ours: getMedian(openings),
      against: OPENING_AIM_MS,
      unit: 'ms',
      aim: 'at most 1.0',
    },
    {
      title: 'A day pressed, slowed four times, until its marks are painted; the aim',
      ours: getMedian(days),
      against: DAY_AIM_MS,
      unit: 'ms',
      aim: 'at most 1.0',
    },
  ];
};

/*
 * Times how long the first card takes to appear after a press on the bookings tab. One phone is
 * filled with stored bookings and gets past the opening questions once, then each run opens a new
 * page on it. A watcher placed in that page before the click leaves a performance measure, which
 * is waited for, read back and reduced to a median.
 */
import type { BrowserContext, Page } from 'playwright-core';

import { getMedian, openSlowly } from './stage';
import type { Case } from './stage';
import { answerQuestions, newPhoneWith, untilSaved, storeBookings } from './storedBookings';

const RUNS = 10;
const AIM_MS = 300;

/** Measures from the press until the frame after the first card is shown. Runs in the page. */
function watchFirstCard(): void {
  let pressedAt = 0;
  const isCardShown = () =>
    document.querySelector('[data-testid^="upcomingBooking-"]')?.checkVisibility({
      opacityProperty: true,
      visibilityProperty: true,
    });
  const look = () => {
    if (!isCardShown()) return requestAnimationFrame(look);
    // The card is found before the frame that shows it is painted, so the measure ends in the next
    // one.
    return requestAnimationFrame(() =>
      performance.measure('first card', { start: pressedAt, end: performance.now() }),
    );
  };
  // Capturing runs this before the app's handlers for the press. The event's own time stamp also
  // counts any wait before the listener got its turn.
  document.addEventListener(
    'pointerdown',
    ({ timeStamp }) => {
      pressedAt = timeStamp;
      look();
    },
    { capture: true, once: true },
  );
}

const findTab = (page: Page) => page.getByRole('tab', { name: 'Your bookings' });

async function timeFirstCard(phone: BrowserContext, address: string): Promise<number> {
  const page = await openSlowly(phone);
  await page.goto(address);
  await findTab(page).waitFor();
  // Waits until the start has finished, since a traveller would also need a moment.
  await untilSaved(page);
  // Has to come before the click, since the watcher only learns the start time from that press.
  await page.evaluate(watchFirstCard);
  await findTab(page).click();
  await page.waitForFunction(() => performance.getEntriesByName('first card').length > 0);
  const time = await page.evaluate(
    () => performance.getEntriesByName('first card')[0]?.duration ?? Number.NaN,
  );
  await page.close();
  return time;
}

export const bookingsTab: Case = async ({ app, browser, barePage }) => {
  const phone = await newPhoneWith({ app, browser, barePage }, await storeBookings());
  await answerQuestions(phone, app.address);
  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) times.push(await timeFirstCard(phone, app.address));
  await phone.close();
  return [
    {
      title:
        'First card of 200 stored bookings after the press on the tab, slowed four times; the aim',
      ours: getMedian(times),
      against: AIM_MS,
      unit: 'ms',
      aim: 'painted before it feels like waiting',
    },
  ];
};

/*
 * Times the design gallery from the call that opens it until its first section has been painted. A
 * first page answers the opening questions and waits until that is saved, so that the pages of the
 * later runs start at the tabs. Each run then opens the gallery from inside its own slowed page,
 * and the median is reported.
 */
import type { BrowserContext } from 'playwright-core';

import { getMedian, newPhone, openSlowly } from './stage';
import type { Case } from './stage';
import { untilSaved } from './storedBookings';

const RUNS = 10;
const AIM_MS = 500;

/** Measures from the push until the frame after the first section. Runs in the page. */
function openGallery(): void {
  // Taken before the screen is opened, so that work done within that call counts as well.
  const pushedAt = performance.now();
  const look = () => {
    if (!document.querySelector('[data-testid=accordion]')) return requestAnimationFrame(look);
    // The section is in the document but not yet painted, so the end is taken one frame later.
    return requestAnimationFrame(() =>
      performance.measure('gallery', { start: pushedAt, end: performance.now() }),
    );
  };
  void window.openScreen('RebrandScreen');
  look();
}

async function timeGallery(phone: BrowserContext, address: string): Promise<number> {
  const page = await openSlowly(phone);
  await page.goto(address);
  await page.getByRole('tab').first().waitFor();
  await page.evaluate(openGallery);
  await page.waitForFunction(() => performance.getEntriesByName('gallery').length > 0);
  const time = await page.evaluate(
    () => performance.getEntriesByName('gallery')[0]?.duration ?? Number.NaN,
  );
  await page.close();
  return time;
}

/** Closed sections take no time, however many there are. */
export const designGallery: Case = async ({ app, browser }) => {
  const phone = await newPhone(browser);
  const page = await phone.newPage();
  await page.goto(app.address);
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await untilSaved(page);
  // What was saved belongs to the phone and outlives this page.
  await page.close();

  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) times.push(await timeGallery(phone, app.address));
  await phone.close();
  return [
    {
      title: 'Design gallery from its push to the first paint, slowed four times; the aim',
      ours: getMedian(times),
      against: AIM_MS,
      unit: 'ms',
    },
  ];
};

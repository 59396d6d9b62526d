import type { BrowserContext } from 'playwright-core';

import { getMedian, newPhone, openSlowly } from './stage';
import type { Case } from './stage';
import { untilSaved } from './storedBookings';

const RUNS = 10;
const AIM_MS = 500;

/**
 * Measures from the frame that shows the tabs, when the gallery opens, until the frame after its
 * first section. Runs in the page.
 */
function watchGallery(): void {
  const find = (selector: string) => document.querySelector(selector);
  let pushedAt = 0;
  const look = () => {
    if (pushedAt === 0 && find('[role=tab]')) pushedAt = performance.now();
    if (!find('[data-testid=accordion]')) return requestAnimationFrame(look);
    return requestAnimationFrame(() =>
      performance.measure('gallery', { start: pushedAt, end: performance.now() }),
    );
  };
  look();
}

async function timeGallery(phone: BrowserContext, address: string): Promise<number> {
  const page = await openSlowly(phone);
  await page.addInitScript(watchGallery);
  await page.goto(address);
  await page.waitForFunction(() => performance.getEntriesByName('gallery').length > 0);
  const time = await page.evaluate(
    () => performance.getEntriesByName('gallery')[0]?.duration ?? Number.NaN,
  );
  await page.close();
  return time;
}

/** Closed sections take no time, however many there are. */
export const designGallery: Case = async ({ app, browser }) => {
  const address = `${app.address}/?gallery=design`;
  const phone = await newPhone(browser);
  const page = await phone.newPage();
  await page.goto(address);
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await untilSaved(page);
  await page.close();

  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) times.push(await timeGallery(phone, address));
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

/*
 * Measures how long a phone with one stored booking takes from opening the app to showing the
 * ticket's code, first offline and then with a network that stays silent. Both questions of the
 * first starts are answered beforehand, because the walk through the app doesn't press them. The
 * walk runs inside the page and leaves a performance mark, which the bench reads back as the time.
 * The offline median is yielded first and then serves as the yardstick of the second measurement.
 */
import type { BrowserContext } from 'playwright-core';

import { sampleBookings } from '../simulator/samples/bookings';
import type { WorldChange } from '../simulator/world';
import { getMedian } from './stage';
import type { Case } from './stage';
import { answerQuestions, newPhoneWith, storeBooking } from './storedBookings';

/**
 * With ten runs the median is the upper of the two middle values: index 10 / 2 = 5, the sixth
 * smallest.
 */
const RUNS = 10;
const AIM_MS = 3000;

/** What the traveller presses, and finally what the gate scans. */
const WAY = [
  '[data-testid="tab-YourBookingsScreen"]',
  '[data-testid^="upcomingBooking-"]',
  '[data-testid="button-action-view-tickets"]',
  '[data-testid="barcodeHolder"]',
];

/** Presses each element as soon as it can be pressed. Runs in the page before anything else. */
function walk(way: string[]): void {
  // An element counts when the point at its centre hits the element, something inside it or
  // something around it. Outside the viewport the hit is null, and under a covering sheet it is an
  // unrelated element, so the walk keeps looking.
  const isInReach = (element: Element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const hit = document.elementFromPoint(left + width / 2, top + height / 2);
    return hit !== null && (element.contains(hit) || hit.contains(element));
  };
  const look = () => {
    // Other tabs can hold the same button.
    const next = [...document.querySelectorAll<HTMLElement>(String(way[0]))].find(isInReach);
    if (next) {
      // Shortens the page's own copy of the list, so the next page starts with all four selectors
      // again. The last one is not clicked: once it is in reach, the mark follows in the next
      // frame.
      way.shift();
      if (way.length === 0) return requestAnimationFrame(() => performance.mark('ticket'));
      next.click();
    }
    return requestAnimationFrame(look);
  };
  look();
}

async function timeTicket(phone: BrowserContext, address: string): Promise<number> {
  const page = await phone.newPage();
  await page.addInitScript(walk, WAY);
  await page.goto(address);
  await page.waitForFunction(() => performance.getEntriesByName('ticket').length > 0);
  // A mark's start time counts from the start of the navigation, so loading the app is included.
  const time = await page.evaluate(
    () => performance.getEntriesByName('ticket')[0]?.startTime ?? Number.NaN,
  );
  await page.close();
  return time;
}

async function timeTickets(phone: BrowserContext, address: string, world: WorldChange) {
  await phone.request.post(`${address}/_simulator/world`, { data: world });
  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) times.push(await timeTicket(phone, address));
  return getMedian(times);
}

export const offlineTicket: Case = async function* offlineTicket({ app, ...stage }) {
  const phone = await newPhoneWith({ app, ...stage }, await storeBooking(sampleBookings.oneWay()));
  await answerQuestions(phone, app.address);
  const offline = await timeTickets(phone, app.address, { offline: true });
  yield {
    title: 'From opening the app without a network to the code of a stored ticket; the aim',
    ours: offline,
    against: AIM_MS,
    unit: 'ms',
    aim: 'at most 1.0, half of it the splash',
  };
  yield {
    title: 'The same with a network that never answers; without one',
    ours: await timeTickets(phone, app.address, { offline: false, faults: [{ kind: 'silence' }] }),
    against: offline,
    unit: 'ms',
  };
  await phone.close();
};

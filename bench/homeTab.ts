import { setTimeout as wait } from 'node:timers/promises';
import type { Browser, BrowserContext, CDPSession, Page } from 'playwright-core';

import { getMedian, newPhone, SLOWED } from './stage';
import type { Case, Comparison } from './stage';
import { untilSaved } from './storedBookings';

const RUNS = 5;
const SCROLLING_AIM_MS = 8;
const FRAME_MS = 1000 / 60;

/** The home tab of a guest without a trip, who sees places go by. */
async function openPlaces(phone: BrowserContext, address: string): Promise<Page> {
  // With all its offers, the page is long enough to scroll the header out of sight.
  const flags = {
    'show-promo-widget': true,
    'show-lowest-fare-finder': true,
    'show-lowest-fare-finder-widget': true,
  };
  await phone.request.post(`${address}/_simulator/world`, { data: { phone: { flags } } });
  const page = await phone.newPage();
  await page.goto(address);
  for (const name of ['OK', 'Allow', 'Not now']) {
    await page.getByRole('button', { name, exact: true }).click();
  }
  await page.getByTestId('dashboardCarousel-play').waitFor();
  await untilSaved(page);
  return page;
}

/** The name changes in the first frame of the next place. */
const untilNextPlace = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>(resolve => {
        const header = document.querySelector('[data-testid=preBooking]');
        const shown = header?.textContent;
        const observer = new MutationObserver(() => {
          if (header?.textContent === shown) return;
          observer.disconnect();
          resolve();
        });
        if (header) {
          observer.observe(header, { subtree: true, childList: true, characterData: true });
        }
      }),
  );

async function drag(devTools: CDPSession, from: number, to: number): Promise<void> {
  const STEPS = 45;
  const x = 195;
  await devTools.send('Input.dispatchTouchEvent', {
    type: 'touchStart',
    touchPoints: [{ x, y: from }],
  });
  for (let step = 1; step <= STEPS; step += 1) {
    const y = from + (step / STEPS) * (to - from);
    // A finger doesn't wait for the page.
    void devTools.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x, y }] });
    await wait(FRAME_MS);
  }
  await devTools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/** Until the header is out of sight. */
async function scrollAndReturn(devTools: CDPSession): Promise<void> {
  await drag(devTools, 740, 140);
  await drag(devTools, 140, 740);
}

type TracedEvent = { name: string; tid: number; args: { name?: string } };
/** Times are in microseconds. */
type Task = TracedEvent & { ts: number; tdur?: number };

/** Average work for each frame that was due, and the pieces of work that took longer than a frame. */
type Movement = { work: number; long: number; frames: number };

/** Only counts the page's own processing time, whatever else the machine is doing. */
async function timeFrames(
  browser: Browser,
  page: Page,
  move: () => Promise<unknown>,
): Promise<Movement> {
  await browser.startTracing(page, { categories: ['toplevel'] });
  await move();
  const trace = (await browser.stopTracing()).toString();
  const { traceEvents } = JSON.parse(trace) as { traceEvents: TracedEvent[] };
  const threads = traceEvents
    .filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain')
    .map(({ tid }) => tid);
  const tasks = traceEvents.filter(
    (event): event is Task =>
      event.name === 'ThreadControllerImpl::RunTask' && threads.includes(event.tid),
  );
  const starts = tasks.map(({ ts }) => ts);
  const frames = (Math.max(...starts) - Math.min(...starts)) / 1000 / FRAME_MS;
  const times = tasks.map(({ tdur = 0 }) => tdur / 1000);
  return {
    work: times.reduce((sum, time) => sum + time, 0) / frames,
    long: times.filter(time => time > FRAME_MS).length,
    frames,
  };
}

function describe(movement: string, measured: Movement[], aim: number): Comparison[] {
  const sum = (key: keyof Movement) => measured.reduce((all, { [key]: value }) => all + value, 0);
  return [
    {
      title: `${movement}, slowed four times, work for each frame; the aim`,
      ours: getMedian(measured.map(({ work }) => work)),
      against: aim,
      unit: 'ms',
      aim: 'at most 1.0',
    },
    {
      title: `${movement}, frames lost by too much work; all frames`,
      ours: sum('long'),
      against: sum('frames'),
      unit: 'frames',
      aim: 'none lost',
    },
  ];
}

/** What travellers see most often has to move smoothly. */
export const homeTab: Case = async function* homeTab({ app, browser }) {
  const phone = await newPhone(browser);
  const page = await openPlaces(phone, app.address);
  const devTools = await phone.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });

  const scrolling: Movement[] = [];
  const changes: Movement[] = [];
  const both: Movement[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    await untilNextPlace(page);
    changes.push(await timeFrames(browser, page, () => wait(1500)));
    // Now the place stands still for longer than the scrolling takes.
    await wait(700);
    scrolling.push(await timeFrames(browser, page, () => scrollAndReturn(devTools)));
    await untilNextPlace(page);
    both.push(await timeFrames(browser, page, () => scrollAndReturn(devTools)));
  }
  await phone.close();
  yield* describe('Scrolling through the header of the home tab', scrolling, SCROLLING_AIM_MS);
  yield* describe('Change of place on the home tab', changes, FRAME_MS);
  yield* describe('Both at once', both, FRAME_MS);
};

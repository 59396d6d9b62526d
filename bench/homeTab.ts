import { setTimeout as wait } from 'node:timers/promises';
import type { Browser, BrowserContext, CDPSession, Page } from 'playwright-core';

import { getMedian, newPhone, slowDown } from './stage';
import type { Case, Comparison } from './stage';
import { untilSaved } from './storedBookings';

const RUNS = 5;
const SCROLLING_AIM_MS = 8;
const FRAME_MS = 1000 / 60;

/**
 * Presses a button as soon as it is there. Playwright's locators would leave a listener in the page
 * that can stop a scroll, so that the browser waits for the page at every touch.
 */
const pressButton = (page: Page, name: string) =>
  page.evaluate(
    wanted =>
      new Promise<void>(resolve => {
        const press = () => {
          const buttons = [...document.querySelectorAll<HTMLElement>('button, [role=button]')];
          const button = buttons.find(({ textContent }) => textContent === wanted);
          if (!button) {
            requestAnimationFrame(press);
            return;
          }
          button.click();
          resolve();
        };
        press();
      }),
    name,
  );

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
  for (const name of ['OK', 'Allow', 'Not now']) await pressButton(page, name);
  await untilSaved(page);
  return page;
}

/** Shows what the browser and this machine lose by themselves. */
async function openLongPage(phone: BrowserContext): Promise<Page> {
  const page = await phone.newPage();
  await page.setContent('<body style="height: 300vh">A page that only scrolls');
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

type FrameReport = {
  frame_sequence: number;
  affects_smoothness: boolean;
  state: 'STATE_DROPPED' | 'STATE_PRESENTED_PARTIAL' | 'STATE_PRESENTED_ALL';
};
/** Times are in microseconds. */
type TracedEvent = {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  tdur?: number;
  args: { name?: string; frame_reporter?: FrameReport };
};

/** The page's average work for each frame that was due, and how many of these frames were lost. */
type Movement = { work: number; lost: number; frames: number };

/**
 * Long work alone loses no frame, since the browser scrolls and animates beside it. So this counts
 * the frames that the browser itself reports as dropped. One that was shown on time, but without a
 * change that the page had not finished, is not lost: whatever moves here is moved by the browser.
 * Frames from before the recording don't count either. The browser still reports the last ones, in
 * which the page prepared a slide or tidied up after one, and nothing moved.
 */
async function timeFrames(
  browser: Browser,
  page: Page,
  move: () => Promise<unknown>,
): Promise<Movement> {
  await browser.startTracing(page, { categories: ['toplevel', 'benchmark'] });
  await move();
  const trace = (await browser.stopTracing()).toString();
  const { traceEvents } = JSON.parse(trace) as { traceEvents: TracedEvent[] };
  const threads = traceEvents.filter(
    ({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain',
  );
  const tasks = traceEvents.filter(
    event =>
      event.name === 'ThreadControllerImpl::RunTask' &&
      threads.some(({ pid, tid }) => event.pid === pid && event.tid === tid),
  );
  const starts = tasks.map(({ ts }) => ts);
  const start = Math.min(...starts);
  const frames = (Math.max(...starts) - start) / 1000 / FRAME_MS;
  // One frame can have two reports, for the browser's part and for the page's.
  const lost = new Set(
    traceEvents
      .filter(({ pid, ts }) => ts >= start && threads.some(thread => thread.pid === pid))
      .flatMap(({ args }) => args.frame_reporter ?? [])
      .filter(report => report.affects_smoothness && report.state === 'STATE_DROPPED')
      .map(report => report.frame_sequence),
  );
  return {
    work: tasks.reduce((sum, { tdur = 0 }) => sum + tdur / 1000, 0) / frames,
    lost: lost.size,
    frames,
  };
}

const sum = (measured: Movement[], key: keyof Movement) =>
  measured.reduce((all, { [key]: value }) => all + value, 0);

function describe(movement: string, measured: Movement[], aim: number): Comparison[] {
  return [
    {
      title: `${movement}, slowed four times, work for each frame; the aim`,
      ours: getMedian(measured.map(({ work }) => work)),
      against: aim,
      unit: 'ms',
      aim: 'at most 1.0',
    },
    {
      title: `${movement}, lost frames; all frames`,
      ours: sum(measured, 'lost'),
      against: sum(measured, 'frames'),
      unit: 'frames',
      aim: 'none lost',
    },
  ];
}

/** What travellers see most often has to move smoothly. */
export const homeTab: Case = async function* homeTab({ app, browser }) {
  const phone = await newPhone(browser);
  const longPage = await openLongPage(phone);
  const alone = await slowDown(longPage);
  const onlyScrolling: Movement[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    onlyScrolling.push(await timeFrames(browser, longPage, () => scrollAndReturn(alone)));
  }
  await longPage.close();

  const page = await openPlaces(phone, app.address);
  const devTools = await slowDown(page);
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
  yield {
    title: 'A page that only scrolls, lost frames; all frames',
    ours: sum(onlyScrolling, 'lost'),
    against: sum(onlyScrolling, 'frames'),
    unit: 'frames',
  };
  yield* describe('Scrolling through the header of the home tab', scrolling, SCROLLING_AIM_MS);
  yield* describe('Change of place on the home tab', changes, FRAME_MS);
  yield* describe('Both at once', both, FRAME_MS);
};

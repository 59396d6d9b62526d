import type { Browser, BrowserContext, CDPSession, Page } from 'playwright-core';

import { openProfile } from '../e2e/browser';

/** Both sides of a comparison are exported and served in the same way. */
export interface Stage {
  browser: Browser;
  app: Exported;
  barePage: Exported;
}

export interface Exported {
  folder: string;
  address: string;
}

export interface Comparison {
  title: string;
  ours: number;
  against: number;
  unit: 'ms' | 'kB' | 'B' | 'frames';
  /** The goal, as shown in the printed table. */
  aim?: string;
}

/** A case with several measurements yields them one by one, so that each is printed at once. */
export type Case = (stage: Stage) => Promise<Comparison[]> | AsyncIterable<Comparison>;

/** A mid-range phone is about this much slower than a developer's machine. */
export const SLOWED = 4;

const RUNS = 9;

export function getMedian(values: number[]): number {
  const sorted = values.toSorted((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN;
}

/** Alternates between both sides, so that other load on the machine affects both. */
export async function compareMedians(
  ours: () => Promise<number>,
  against: () => Promise<number>,
): Promise<{ ours: number; against: number }> {
  const times: { ours: number[]; against: number[] } = { ours: [], against: [] };
  for (let run = 0; run < RUNS; run += 1) {
    times.ours.push(await ours());
    times.against.push(await against());
  }
  return { ours: getMedian(times.ours), against: getMedian(times.against) };
}

const PHONE = { viewport: { width: 390, height: 844 }, locale: 'en-GB' };

async function prepare(phone: BrowserContext): Promise<BrowserContext> {
  // The compiler adds calls to `__name` to functions sent to a page, which doesn't have it.
  await phone.addInitScript('globalThis.__name = value => value');
  return phone;
}

/** For whatever doesn't depend on earlier visits. */
export const newPhone = async (browser: Browser) => prepare(await browser.newContext(PHONE));

const ownPhones = new Set<BrowserContext>();

/** For travellers who return: what their browser has compiled stays compiled. */
export async function newOwnPhone(): Promise<BrowserContext> {
  const phone = await prepare(await openProfile(PHONE));
  ownPhones.add(phone);
  phone.on('close', () => ownPhones.delete(phone));
  return phone;
}

/** Pages that a failed case left open would slow down the next. */
export const closePhones = ({ browser }: Stage) =>
  Promise.allSettled([...browser.contexts(), ...ownPhones].map(phone => phone.close()));

/** A page keeps the speed that was set last, and opening another session sets it back. */
export async function slowDown(page: Page): Promise<CDPSession> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  return devTools;
}

/** A page on a slowed-down processor. */
export async function openSlowly(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  await slowDown(page);
  return page;
}

export async function startTimingWork(page: Page): Promise<CDPSession> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  return devTools;
}

async function readWork(devTools: CDPSession): Promise<number> {
  const { metrics } = await devTools.send('Performance.getMetrics');
  return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN) * 1000;
}

/**
 * The page's processing time until the outcome is painted: script, layout and painting, without
 * waiting for the processor.
 */
export async function timeWork(
  page: Page,
  devTools: CDPSession,
  act: () => Promise<unknown>,
): Promise<number> {
  const before = await readWork(devTools);
  await act();
  await page.evaluate(
    () =>
      new Promise<void>(resolve => {
        requestAnimationFrame(() => setTimeout(resolve));
      }),
  );
  return (await readWork(devTools)) - before;
}

/** From now on looks for an element that matches the selector. Returns a wait until it is painted. */
async function watchFor(page: Page, selector: string): Promise<() => Promise<void>> {
  const watch = await page.evaluateHandle(
    wanted => ({
      painted: new Promise<void>(resolve => {
        const observer = new MutationObserver(() => {
          if (!document.querySelector(wanted)) return;
          observer.disconnect();
          requestAnimationFrame(() => setTimeout(resolve));
        });
        observer.observe(document, { subtree: true, childList: true, attributes: true });
      }),
    }),
    selector,
  );
  return () => watch.evaluate(({ painted }) => painted);
}

/**
 * Like `timeWork`, but stops as soon as the outcome is painted. A locator's `waitFor` looks only
 * now and then, and everything the page does until its next look would count too.
 */
export async function timeUntilPainted(
  page: Page,
  devTools: CDPSession,
  outcome: string,
  act: () => Promise<unknown>,
): Promise<number> {
  // If the watch began with the act, it could miss the outcome and wait for a later change.
  const untilPainted = await watchFor(page, outcome);
  const before = await readWork(devTools);
  await act();
  await untilPainted();
  return (await readWork(devTools)) - before;
}

/** Presses where the pointer is. A locator's click would first search the page, which counts as work. */
export async function press({ mouse }: Page): Promise<void> {
  await mouse.down();
  await mouse.up();
}

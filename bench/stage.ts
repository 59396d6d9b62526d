import type { Browser, BrowserContext, Page } from 'playwright-core';

/** Both sides of a comparison, exported in the same way and served by the same code. */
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
  unit: 'ms' | 'kB' | 'B';
  /** What we want, in the words of the printed table. */
  aim?: string;
}

export type Case = (stage: Stage) => Promise<Comparison[]>;

/** A phone of the middle class is about as much slower than a developer's machine. */
const SLOWED = 4;

const RUNS = 9;

export function getMedian(values: number[]): number {
  const sorted = values.toSorted((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN;
}

/** Runs both sides in turns, so that whatever else the machine does meets both. */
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

export async function newPhone(browser: Browser): Promise<BrowserContext> {
  const phone = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
  });
  // Functions that are sent to a page carry a mark of our own compiler, which the page doesn't know.
  await phone.addInitScript('globalThis.__name = value => value');
  return phone;
}

/** A page on a slowed processor. */
export async function openSlowly(context: BrowserContext): Promise<Page> {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  return page;
}

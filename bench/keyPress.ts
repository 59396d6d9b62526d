import type { Locator, Page } from 'playwright-core';

interface TraceEvent {
  name: string;
  ph: string;
  pid: number;
  tid: number;
  /** Microseconds, as are all times of a trace. */
  ts: number;
  /** The processor's time, without waiting for it. */
  tdur?: number;
  args: { data?: { type?: string } };
}

export interface KeyPress {
  /** Until the letter is painted, in milliseconds. */
  letterMs: number;
  /** Until what follows the letter is painted too, as far as it is on the screen. */
  followedMs: number;
}

async function traceKeyPress(page: Page, key: string): Promise<TraceEvent[]> {
  const browser = page.context().browser();
  if (!browser) throw new Error('Only a page of a running browser can be traced.');
  const categories = ['devtools.timeline', 'toplevel', 'blink.user_timing'];
  await browser.startTracing(page, { categories });
  await page.keyboard.press(key);
  await page.waitForTimeout(400);
  const trace = await browser.stopTracing();
  return (JSON.parse(String(trace)) as { traceEvents: TraceEvent[] }).traceEvents;
}

const FOLLOWED = 'followed';

/** Notes in the trace when a part of the page changes. The first change after a letter counts. */
export const followChanges = (part: Locator): Promise<void> =>
  part.evaluate((element, mark) => {
    const observer = new MutationObserver(() => performance.mark(mark));
    observer.observe(element, { subtree: true, childList: true });
  }, FOLLOWED);

const addUp = (tasks: TraceEvent[]) => tasks.reduce((sum, { tdur = 0 }) => sum + tdur, 0) / 1000;

/**
 * The page's processing time for a key press in a text field. What a screen puts off until the letter
 * has been painted doesn't hold up the typing, so both are told apart.
 */
export async function timeKeyPress(page: Page, key: string): Promise<KeyPress> {
  await page.waitForTimeout(150);
  const events = await traceKeyPress(page, key);
  const typed = events.find(
    ({ name, args }) => name === 'EventDispatch' && args.data?.type === 'input',
  );
  if (!typed) throw new Error(`"${key}" changed no text field.`);

  const ofPage = events
    .filter(({ pid, tid, ph }) => pid === typed.pid && tid === typed.tid && ph === 'X')
    .toSorted((one, other) => one.ts - other.ts);
  const findPaint = (after: number) =>
    ofPage.find(({ name, ts }) => name === 'Paint' && ts > after);
  const painted = findPaint(typed.ts);
  if (!painted) throw new Error(`"${key}" was never painted.`);
  const followed = events.find(({ name, ts }) => name === FOLLOWED && ts > typed.ts);

  const tasks = ofPage.filter(({ name }) => name === 'ThreadControllerImpl::RunTask');
  const timeUntil = ({ ts: end }: TraceEvent) => addUp(tasks.filter(({ ts }) => ts < end));
  return {
    letterMs: timeUntil(painted),
    followedMs: timeUntil((followed && findPaint(followed.ts)) ?? painted),
  };
}

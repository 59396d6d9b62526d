import type { BrowserContext, Page } from 'playwright-core';

import { openSlowly } from './stage';

/** How long the app shows its splash screen at least, whatever it has to do. */
export const SPLASH_MS = 1400;

/** Runs in the page before anything else, so it can't use anything outside the function. */
function watchFirstScreen(text: string): void {
  // The first screen is drawn behind the splash, so its text counts only once it is visible.
  const isShown = (element: Element): boolean =>
    element.textContent.includes(text) &&
    ([...element.children].some(isShown) ||
      ([...element.childNodes].some(node => node.nodeValue?.includes(text)) &&
        element.checkVisibility({ visibilityProperty: true })));
  const look = () => {
    const root = document.getElementById('root');
    if (!root || !isShown(root)) return requestAnimationFrame(look);
    return performance.mark('first screen');
  };
  look();
}

/** Makes each later start on this page measure itself. */
export const watchStarts = (page: Page, text: string) => page.addInitScript(watchFirstScreen, text);

/** Milliseconds from opening the address until the first frame that shows the watched text. */
export async function timeStart(page: Page, address: string): Promise<number> {
  await page.goto(address);
  await page.waitForFunction(() => performance.getEntriesByName('first screen').length > 0);
  return page.evaluate(
    () => performance.getEntriesByName('first screen')[0]?.startTime ?? Number.NaN,
  );
}

/** The same in a new window, on a slowed-down processor. */
export async function timeFirstScreen(
  context: BrowserContext,
  address: string,
  text: string,
): Promise<number> {
  const page = await openSlowly(context);
  await watchStarts(page, text);
  const time = await timeStart(page, address);
  await page.close();
  return time;
}

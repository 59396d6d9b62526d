import type { BrowserContext } from 'playwright-core';

import { openSlowly } from './stage';

interface Probe {
  text: string;
  skipsSplash: boolean;
}

/** Runs in the page before anything else, so it can't use anything outside the function. */
function watchFirstScreen({ text, skipsSplash }: Probe): void {
  if (skipsSplash) {
    // Skips the splash screen's fixed waiting time, since only the work counts.
    const startTimer = window.setTimeout.bind(window);
    const startShortTimer = (action: TimerHandler, wait = 0, ...values: unknown[]) =>
      startTimer(action, wait > 200 && wait <= 1400 ? 0 : wait, ...values);
    Object.assign(window, { setTimeout: startShortTimer });
  }
  // The first screen is drawn behind the splash, so its text counts only once it is visible.
  const isShown = (element: Element): boolean =>
    element.textContent.includes(text) &&
    ([...element.children].some(isShown) ||
      ([...element.childNodes].some(node => node.nodeValue?.includes(text)) &&
        element.checkVisibility({ visibilityProperty: true })));
  const observer = new MutationObserver(() => {
    const root = document.getElementById('root');
    if (!root || !isShown(root)) return;
    observer.disconnect();
    requestAnimationFrame(() => performance.mark('first screen'));
  });
  observer.observe(document, {
    childList: true,
    subtree: true,
    characterData: true,
    attributeFilter: ['style'],
  });
}

/** Milliseconds from opening the address until the first frame that shows the text. */
export async function timeFirstScreen(
  context: BrowserContext,
  address: string,
  probe: Probe,
): Promise<number> {
  const page = await openSlowly(context);
  await page.addInitScript(watchFirstScreen, probe);
  await page.goto(address);
  await page.waitForFunction(() => performance.getEntriesByName('first screen').length > 0);
  const time = await page.evaluate(
    () => performance.getEntriesByName('first screen')[0]?.startTime ?? Number.NaN,
  );
  await page.close();
  return time;
}

/*
 * Times how long a signed-in member waits for the code on the membership card after pressing its
 * button. All runs share one page, which is reloaded each time so that the card is opened afresh.
 */
import { sampleCustomers } from '../simulator/samples/customers';
import { signIn } from './signIn';
import { getMedian, press, SLOWED, startTimingWork, timeUntilPainted } from './stage';
import type { Case } from './stage';
import { untilSaved } from './storedBookings';

const RUNS = 9;
const AIM_MS = 250;

/** Members open it while somebody waits with a scanner. */
export const digitalCard: Case = async ({ app, browser }) => {
  const page = await signIn(browser, app.address, sampleCustomers.tier1);
  await untilSaved(page);

  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    await page.reload();
    await page.getByRole('tab', { name: 'More' }).click();
    const button = page.getByRole('button', { name: 'Digital card' });
    // Puts the pointer on the button ahead of time, since the press itself is given no target.
    await button.hover();
    await page.waitForTimeout(1500);
    const devTools = await startTimingWork(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
    times.push(
      await timeUntilPainted(page, devTools, '[data-testid="digitalCard-code"] img', () =>
        press(page),
      ),
    );
    // The page lives on into the next run, which starts a session of its own.
    await devTools.detach();
  }
  await page.context().close();
  return [
    {
      title: 'Membership card, slowed four times, from the press until its code is shown; the aim',
      ours: getMedian(times),
      against: AIM_MS,
      unit: 'ms',
      aim: 'at most 1.0',
    },
  ];
};

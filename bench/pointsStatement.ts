/*
 * Times the work of a slowed page from the arrival of the points statement until its first item is
 * painted. One signed-in page is reused for all runs, so each run has to put back the speed, the
 * routing and the screen it started from.
 */
import type { Page, Route } from 'playwright-core';

import { sampleCustomers } from '../simulator/samples/customers';
import { signIn } from './signIn';
import { getMedian, SLOWED, startTimingWork, timeUntilPainted } from './stage';
import type { Case } from './stage';

const RUNS = 9;
const AIM_MS = 150;

/** Holds the answer back until the rest of the screen is painted, so that only the list is timed. */
async function timeStatement(page: Page): Promise<number> {
  const asked = new Promise<Route>(resolve => {
    // The matching request is handed to the code below and stays pending until it is fulfilled
    // there. Other requests pass through untouched.
    void page.route('**/*', route =>
      route.request().postData()?.includes('loyaltyStatement') ? resolve(route) : route.continue(),
    );
  });
  await page.evaluate(() => window.openScreen('PointsStatementScreen'));
  const route = await asked;
  // Fetches the real answer before the timing starts, so neither the server nor the network is
  // part of the result.
  const response = await route.fetch();
  await page.waitForTimeout(1000);

  const devTools = await startTimingWork(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  const time = await timeUntilPainted(page, devTools, '[data-testid="pointStatementItem"]', () =>
    route.fulfill({ response }),
  );
  // Going back and opening the screen again then run at full speed.
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.unroute('**/*');
  await page.getByRole('button', { name: 'Go back' }).click();
  // The menu with this item is where signing in ended, so the next run starts from the same place.
  await page.getByRole('menuitem', { name: 'Log out' }).waitFor();
  return time;
}

export const pointsStatement: Case = async ({ app, browser }) => {
  const page = await signIn(browser, app.address, sampleCustomers.twoHundredBookings);
  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) times.push(await timeStatement(page));
  await page.context().close();
  return [
    {
      title: 'Statement with 100 transactions, slowed four times, from the answer; the aim',
      ours: getMedian(times),
      against: AIM_MS,
      unit: 'ms',
      aim: 'at most 1.0',
    },
  ];
};

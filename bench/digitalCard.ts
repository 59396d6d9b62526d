import type { Page } from 'playwright-core';

import { SAMPLE_PASSWORD, sampleCustomers } from '../simulator/samples/customers';
import { getMedian, newPhone, SLOWED, startTimingWork, timeWork } from './stage';
import type { Case } from './stage';
import { untilSaved } from './storedBookings';

const RUNS = 9;
const AIM_MS = 250;

async function signIn(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  await page.getByRole('button', { name: 'Not now' }).click();
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByTestId('button-action-loginButton').click();
  await page.getByRole('textbox', { name: 'Email' }).fill(sampleCustomers.tier1.email);
  await page.getByTestId('input-password').fill(SAMPLE_PASSWORD);
  await page.getByTestId('button-action-login').filter({ visible: true }).click();
  await page.getByRole('button', { name: 'Digital card' }).waitFor();
  await untilSaved(page);
}

/** Members open it while somebody waits with a scanner. */
export const digitalCard: Case = async ({ app, browser }) => {
  const phone = await newPhone(browser);
  const page = await phone.newPage();
  await page.goto(app.address);
  await signIn(page);

  const times: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    await page.reload();
    await page.getByRole('tab', { name: 'More' }).click();
    const button = page.getByRole('button', { name: 'Digital card' });
    await button.waitFor();
    await page.waitForTimeout(1500);
    const devTools = await startTimingWork(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
    times.push(
      await timeWork(page, devTools, async () => {
        await button.click();
        await page.getByTestId('digitalCard-code').locator('img').waitFor({ state: 'attached' });
      }),
    );
    await devTools.detach();
  }
  await phone.close();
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

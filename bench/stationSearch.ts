import type { CDPSession, Page } from 'playwright-core';

import { getMedian, newPhone, SLOWED, startTimingWork, timeWork } from './stage';
import type { Case, Comparison, Stage } from './stage';

const FRAME_MS = 16;
/** Spelled as people do on a phone. */
const NAMES = ['koln', 'paris', 'brussel'];
const LONDON = 'stationListItem-7015400';

/** The German station search, with all stations that connect with London. */
async function openSearch(stage: Stage): Promise<Page> {
  const phone = await newPhone(stage.browser);
  const page = await phone.newPage();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await page.goto(`${stage.app.address}/?region=DE&language=de`);
  await press('OK');
  await press('Allow');
  await press('Jetzt nicht');
  await page.getByRole('tab', { name: 'Buchen' }).click();
  await page.getByTestId('destination-touchable').click();
  await page.getByTestId(LONDON).first().click();
  await page.getByTestId('origin-touchable').click();
  await page.getByRole('textbox').waitFor();
  return page;
}

interface Press {
  typed: string;
  ms: number;
}

async function timePress(page: Page, devTools: CDPSession, key: string): Promise<Press> {
  await page.waitForTimeout(150);
  const ms = await timeWork(page, devTools, () => page.keyboard.press(key));
  return { typed: await page.getByRole('textbox').inputValue(), ms };
}

async function typeNames(page: Page, devTools: CDPSession): Promise<Press[]> {
  const presses: Press[] = [];
  for (const name of NAMES) {
    for (const letter of name) presses.push(await timePress(page, devTools, letter));
    await page.keyboard.press('ControlOrMeta+A');
    presses.push(await timePress(page, devTools, 'Backspace'));
  }
  return presses;
}

function describe(speed: string, presses: Press[]): Comparison[] {
  const slowest = presses.reduce((one, other) => (other.ms > one.ms ? other : one));
  const against = { against: FRAME_MS, unit: 'ms' } as const;
  return [
    {
      title: `Station search, ${speed}, median key press; one frame`,
      ours: getMedian(presses.map(({ ms }) => ms)),
      ...against,
      aim: 'within the frame',
    },
    {
      title: `Station search, ${speed}, slowest key press ("${slowest.typed}"); one frame`,
      ours: slowest.ms,
      ...against,
    },
  ];
}

/** Typing must not be held up by the list. */
export const stationSearch: Case = async function* stationSearch(stage) {
  const page = await openSearch(stage);
  const devTools = await startTimingWork(page);
  yield* describe('at full speed', await typeNames(page, devTools));
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  yield* describe('slowed four times', await typeNames(page, devTools));
  await page.context().close();
};

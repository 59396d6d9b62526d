import type { Page } from 'playwright-core';

import { timeKeyPress } from './keyPress';
import type { KeyPress } from './keyPress';
import { getMedian, newPhone, slowDown } from './stage';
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
  // Until the sheet has arrived, the field has no focus of its own.
  await page.getByRole('textbox').click();
  await page.waitForTimeout(1000);
  return page;
}

type Press = KeyPress & { typed: string };

async function pressKey(page: Page, key: string): Promise<Press> {
  const times = await timeKeyPress(page, key);
  return { ...times, typed: await page.getByRole('textbox').inputValue() };
}

async function typeNames(page: Page): Promise<Press[]> {
  const presses: Press[] = [];
  for (const name of NAMES) {
    for (const letter of name) presses.push(await pressKey(page, letter));
    await page.keyboard.press('ControlOrMeta+A');
    presses.push(await pressKey(page, 'Backspace'));
  }
  return presses;
}

function describe(presses: Press[], part: keyof KeyPress, until: string): Comparison[] {
  const slowest = presses.reduce((one, other) => (other[part] > one[part] ? other : one));
  const against = { against: FRAME_MS, unit: 'ms' } as const;
  return [
    {
      title: `Station search, slowed four times, median key press until ${until}; one frame`,
      ours: getMedian(presses.map(press => press[part])),
      ...against,
    },
    {
      title: `Station search, slowed four times, slowest ("${slowest.typed}") until ${until}; one frame`,
      ours: slowest[part],
      ...against,
    },
  ];
}

/** Typing must not be held up by the list. The aim is a letter within the frame. */
export const stationSearch: Case = async stage => {
  const page = await openSearch(stage);
  await slowDown(page);
  const presses = await typeNames(page);
  await page.context().close();
  return [
    ...describe(presses, 'letterMs', 'the letter is painted'),
    ...describe(presses, 'wholeMs', 'the list has followed'),
  ];
};

/*
 * Types three names into the station search on a slowed page and reports two times per key press:
 * until the letter is painted and until the list has followed. Each of them is summed up as a
 * median and as the slowest press. The page is set up at full speed, and watching for changes and
 * slowing down come before the first key, since both apply to the page as it is then.
 */
import type { Page } from 'playwright-core';

import { followChanges, timeKeyPress } from './keyPress';
import type { KeyPress } from './keyPress';
import { getMedian, newPhone, slowDown } from './stage';
import type { Case, Comparison, Stage } from './stage';

const FRAME_MS = 16;
const LIST_AIM_MS = 100;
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
  // The sheet's arrival should be over before anything is timed.
  await page.waitForTimeout(1000);
  return page;
}

type Press = KeyPress & { typed: string };

async function pressKey(page: Page, key: string): Promise<Press> {
  const times = await timeKeyPress(page, key);
  // The field's content after the press identifies the press in the results, so the third letter
  // of the first name is listed as "kol".
  return { ...times, typed: await page.getByRole('textbox').inputValue() };
}

async function typeNames(page: Page): Promise<Press[]> {
  const presses: Press[] = [];
  for (const name of NAMES) {
    for (const letter of name) presses.push(await pressKey(page, letter));
    // Selecting everything isn't timed, but the Backspace that clears the field is. That makes 4 +
    // 5 + 7 letters and 3 deletions, 19 presses in all, and the median is the tenth smallest.
    await page.keyboard.press('ControlOrMeta+A');
    presses.push(await pressKey(page, 'Backspace'));
  }
  return presses;
}

type Limit = Pick<Comparison, 'against' | 'aim'> & { name: string };

/**
 * Turns one of the two times into two rows of the table. There must be at least one press, because
 * reducing an empty list without a start value throws.
 */
function describe(presses: Press[], part: keyof KeyPress, until: string, limit: Limit) {
  // Of equally slow presses the earlier one is kept.
  const slowest = presses.reduce((one, other) => (other[part] > one[part] ? other : one));
  // The name goes into the title, while the rest, with or without an aim, is spread into each row
  // as it is.
  const { name, ...against } = limit;
  const describeOne = (which: string, ours: number): Comparison => ({
    title: `Station search, slowed four times, ${which} until ${until}; ${name}`,
    ours,
    unit: 'ms',
    ...against,
  });
  return [
    describeOne('median key press', getMedian(presses.map(press => press[part]))),
    describeOne(`slowest ("${slowest.typed}")`, slowest[part]),
  ];
}

/** Typing must not be held up by the list, which follows without a noticeable delay. */
export const stationSearch: Case = async stage => {
  const page = await openSearch(stage);
  // The observer lives in the loaded document, so a reload from here on would lose it, and with it
  // the marks that `timeKeyPress` looks for.
  await followChanges(page.locator('body'));
  await slowDown(page);
  const presses = await typeNames(page);
  await page.context().close();
  return [
    ...describe(presses, 'letterMs', 'the letter is painted', {
      name: 'one frame',
      against: FRAME_MS,
    }),
    ...describe(presses, 'followedMs', 'the list on the screen has followed', {
      name: 'the aim',
      against: LIST_AIM_MS,
      aim: 'at most 1.0',
    }),
  ];
};

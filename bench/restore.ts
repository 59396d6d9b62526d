/*
 * Works out what a large store of bookings adds to the start of the app and compares it with the
 * bare cost of parsing the same text. Two phones differ in the number of stored bookings, 200
 * against 1, and their starts are timed in alternation. The parsing is timed on a third phone
 * without the app.
 */
import type { BrowserContext } from 'playwright-core';

import { timeFirstScreen } from './firstScreen';
import { compareMedians, getMedian, newPhone, openSlowly } from './stage';
import type { Case, Stage } from './stage';
import { newPhoneWith, storeBookings } from './storedBookings';

/** A text in the tab bar, which a returning traveller sees first. */
const TABS = 'Your bookings';

async function timeParsing(stage: Stage, text: string): Promise<number> {
  const phone = await newPhone(stage.browser);
  // Parsing runs on a slowed page, where its nine repetitions are timed inside the page, without
  // the calls between the bench and the browser.
  const page = await openSlowly(phone);
  const times = await page.evaluate(parsed => {
    const measured: number[] = [];
    for (let run = 0; run < 9; run += 1) {
      const startedAt = performance.now();
      JSON.parse(parsed);
      measured.push(performance.now() - startedAt);
    }
    return measured;
  }, text);
  await phone.close();
  return getMedian(times);
}

export const restore: Case = async stage => {
  const bookings = await storeBookings();
  const text = JSON.stringify(bookings);
  const full = await newPhoneWith(stage, bookings);
  // With the same next trip, both draw the same first screen.
  const light = await newPhoneWith(stage, await storeBookings(1));
  const start = (phone: BrowserContext) => () => timeFirstScreen(phone, stage.app.address, TABS);
  // The difference of these medians is the result. If the full phone took 900 ms and the light one
  // 850 ms, the 199 extra bookings would cost 50 ms; with 25 ms of parsing that is just within the
  // aim of 2.
  const times = await compareMedians(start(full), start(light));
  const parsing = await timeParsing(stage, text);
  await full.close();
  await light.close();
  return [
    {
      title: `What 199 more bookings (${(text.length / 1e6).toFixed(1)} MB) add to a start; JSON.parse of their text`,
      ours: times.ours - times.against,
      against: parsing,
      unit: 'ms',
      aim: 'at most 2',
    },
  ];
};

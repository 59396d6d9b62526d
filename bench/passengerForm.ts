/*
 * Measures two costs of the passenger form on a slowed page: opening it and typing an email
 * address into it. One phone with a stored booking serves all runs, and each run opens a fresh
 * page on which the selection screen is opened directly. Both timings share one DevTools session,
 * which also carries the throttling. They count processing time rather than elapsed time, so
 * waiting in between costs nothing.
 */
import type { CDPSession, Page } from 'playwright-core';

import { sampleBookings } from '../simulator/samples/bookings';
import { getMedian, SLOWED, startTimingWork, timeWork } from './stage';
import type { Case } from './stage';
import { answerQuestions, newPhoneWith, storeBooking } from './storedBookings';

const RUNS = 9;
const OPENING_AIM_MS = 800;
const LETTER_AIM_MS = 60;
const ADDRESS = 'nora@example.com';

/** The form with the most fields: contact details and a travel document. */
async function timeOpening(page: Page, devTools: CDPSession): Promise<number> {
  const passenger = page.getByRole('button', { name: /^Nora Whitcombe/ });
  await passenger.waitFor();
  // Lets the sheet's own opening work run out, so that it isn't counted as part of the form's.
  await page.waitForTimeout(1000);
  return timeWork(page, devTools, async () => {
    await passenger.click();
    await page.getByTestId('input-email').waitFor();
  });
}

async function timeLetters(page: Page, devTools: CDPSession): Promise<number[]> {
  await page.getByText('Add an infant').click();
  // Filling also focuses the field, which is where the key presses below end up.
  await page.getByTestId('input-email').fill('');
  const times: number[] = [];
  for (const letter of ADDRESS) {
    // Work that the previous letter put off should be over before the next reading begins.
    await page.waitForTimeout(150);
    times.push(await timeWork(page, devTools, () => page.keyboard.press(letter)));
  }
  return times;
}

/** Three long lists stand between the fields. They must hold up neither the form nor its typing. */
export const passengerForm: Case = async stage => {
  const { app } = stage;
  const booking = sampleBookings.documentsMissing();
  const phone = await newPhoneWith(stage, await storeBooking(booking));
  await answerQuestions(phone, app.address);
  const openings: number[] = [];
  const letters: number[] = [];
  for (let run = 0; run < RUNS; run += 1) {
    const page = await phone.newPage();
    await page.goto(app.address);
    await page.getByRole('tab', { name: 'Your bookings' }).waitFor();
    await page.evaluate(
      pnr => window.openScreen('PassengerInformationSelectScreen', { pnr }, 'sheet'),
      booking.reference,
    );
    const devTools = await startTimingWork(page);
    // Sent through the session that does the timing. A further session from `slowDown` would set
    // the speed back.
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
    openings.push(await timeOpening(page, devTools));
    // One run is enough for the letters: the address has 16 characters, which gives 16 times, and
    // their median is the ninth smallest. The openings yield one time per run and need all nine.
    if (run === 0) letters.push(...(await timeLetters(page, devTools)));
    await page.close();
  }
  await phone.close();
  return [
    {
      title: 'Passenger form, slowed four times, from the press until it is shown; the aim',
      ours: getMedian(openings),
      against: OPENING_AIM_MS,
      unit: 'ms',
      aim: 'at most 1.0',
    },
    {
      title: 'Passenger form, slowed four times, median letter; the aim',
      ours: getMedian(letters),
      against: LETTER_AIM_MS,
      unit: 'ms',
      aim: 'at most 1.0',
    },
  ];
};

/*
 * Compares how long the app and the bare page take to show their first screen, for a new visitor,
 * a returning guest and a signed-in member. The first two open a new window for each measurement
 * of the app. The member's window is kept and loaded again instead, because the sign-in would be
 * lost with it. Each comparison is yielded as soon as it is measured.
 */
import type { BrowserContext } from 'playwright-core';

import { sampleCustomers } from '../simulator/samples/customers';
import { SPLASH_MS, timeFirstScreen, timeStart, watchStarts } from './firstScreen';
import { signIn } from './signIn';
import { compareMedians, newPhone, slowDown } from './stage';
import type { Case, Stage } from './stage';
import { answerQuestions, newPhoneWith, untilSaved } from './storedBookings';

const CONSENT = 'protect your data';
const TABS = 'Your bookings';

/**
 * The splash stays for at least 1400 ms however fast the app is, so it is taken off: a first
 * screen visible at 2000 ms counts as 600 ms. The bare page has no splash and is compared as it
 * is.
 */
const timeApp = async (phone: BrowserContext, { app }: Stage, text: string) =>
  (await timeFirstScreen(phone, app.address, text)) - SPLASH_MS;

const timeBarePage = (phone: BrowserContext, { barePage }: Stage) =>
  timeFirstScreen(phone, barePage.address, 'First screen');

/** Nothing is cached or stored. */
async function onNewPhone(
  stage: Stage,
  time: (phone: BrowserContext) => Promise<number>,
): Promise<number> {
  const phone = await newPhone(stage.browser);
  const milliseconds = await time(phone);
  await phone.close();
  return milliseconds;
}

/**
 * Both pages were opened on this phone before, so their files are cached, and compiled: a browser
 * keeps what it compiled at the second visit.
 */
async function compareReturn(stage: Stage, phone: BrowserContext) {
  await timeBarePage(phone, stage);
  await timeBarePage(phone, stage);
  const times = await compareMedians(
    () => timeApp(phone, stage, TABS),
    () => timeBarePage(phone, stage),
  );
  // Closes the phone it was given, so the caller can't use it afterwards.
  await phone.close();
  return times;
}

export const coldStart: Case = async function* coldStart(stage) {
  const { app, browser } = stage;
  const scale = { unit: 'ms', aim: 'at most 1.2' } as const;
  yield {
    title: 'First start until the first screen, less the splash; bare page',
    ...(await compareMedians(
      () => onNewPhone(stage, phone => timeApp(phone, stage, CONSENT)),
      () => onNewPhone(stage, phone => timeBarePage(phone, stage)),
    )),
    ...scale,
  };

  const guest = await newPhoneWith(stage);
  await answerQuestions(guest, app.address);
  yield {
    title: 'The same for a guest who returns',
    ...(await compareReturn(stage, guest)),
    ...scale,
  };

  // A browser keeps somebody signed in within one window only.
  const member = await signIn(browser, app.address, sampleCustomers.tier2);
  await untilSaved(member);
  // The member's starts don't go through timeFirstScreen, which would slow the page and add the
  // watcher itself. Both are done once here, as the watcher runs again at each later load of this
  // page.
  await slowDown(member);
  await watchStarts(member, TABS);
  yield {
    title: 'The same for a signed-in traveller',
    ...(await compareMedians(
      async () => (await timeStart(member, app.address)) - SPLASH_MS,
      () => timeBarePage(member.context(), stage),
    )),
    ...scale,
  };
  await member.context().close();
};

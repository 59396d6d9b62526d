/*
 * Tests the frame around the screens: the order in which they cover each other, double taps,
 * drags, keyboard focus, the browser's back button and the colour of the phone's clock. The tests
 * open screens directly by name, disturb them at a chosen moment and check what is underneath.
 * Several wait until a screen has arrived before they measure or press anything, because a moving
 * screen would give wrong positions.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import sharp from 'sharp';

import { REGISTERED_SCREENS } from '@/core/navigation/names';

import { expectFocusOn, openScreen, searchBooking, startAsGuest } from './steps';
import { seeEqual, test, waitFor } from './traveller';

test('screens open above each other, in modals and on other tabs, and going back shows them again', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  const see = (title: string) => traveller.find('heading', title).waitFor();

  await openScreen(traveller, 'YourAccountScreen');
  await see('Your account');
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Help and feedback');
  await openScreen(traveller, 'ChangePasswordScreen');
  await see('Change password');
  await openScreen(traveller, 'PassengerSelectorScreen', {}, 'modal');
  await see('Passengers');
  await openScreen(traveller, 'DateSelectorScreen', {}, 'sheet');
  await see('Choose your dates');

  // Two modals lie above the More tab, and closing must remove them from the top down: first the
  // sheet, then the passengers, and then the screen below is back.
  await traveller.press('button', 'Close');
  await see('Passengers');
  await traveller.press('button', 'Close');
  await see('Change password');
  await traveller.press('button', 'Go back');
  await see('Help and feedback');

  await traveller.press('tab', 'Home');
  // The Home tab has kept its own screen while others were opened on More.
  await see('Your account');
  // The browser's back button acts on the current tab. More still shows its own screen afterwards.
  await page.goBack();
  await traveller.find('heading', 'Your account').waitFor({ state: 'hidden' });
  await traveller.press('tab', 'More');
  await see('Help and feedback');
});

test('a double tap on the button that closes a modal presses nothing below it', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await traveller.press('tab', 'Book');
  await page.getByTestId('bookingMagnet-passenger-field').click();
  const confirm = traveller.find('button', 'Confirm Passengers');
  // Waits until the modal has arrived.
  await confirm.click({ trial: true });
  const { x, y, width, height } = (await confirm.boundingBox()) ?? assert.fail('no button');
  // It stays where it begins to slide away, so that the second tap is in time.
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Animation.setPlaybackRate', { playbackRate: 0 });
  await confirm.click();
  // The button no longer counts as present although the frozen animation keeps it in its place, so
  // the next tap comes while the modal is closing.
  await seeEqual(() => confirm.count(), 0);
  // A click at coordinates hits whatever lies there, while a locator would look for its own
  // button. With x = 20 and width = 350 it lands at 20 + 175 = 195.
  await page.mouse.click(x + width / 2, y + height / 2);
  await page.getByRole('tab', { name: 'Book', selected: true, exact: true }).waitFor();
});

test('a screen that another one covers while it is dragged away is back in its place', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  const title = traveller.find('heading', 'Your account');
  await openScreen(traveller, 'YourAccountScreen');
  // Waits until the screen has arrived.
  await title.click();
  const place = await title.boundingBox();

  // The drag starts at the left edge and covers 96 pixels. The button stays down until the other
  // screen lies on top, so that the release comes too late for the dragged one.
  await page.mouse.move(4, 400);
  await page.mouse.down();
  await page.mouse.move(100, 400);
  await openScreen(traveller, 'ChangePasswordScreen');
  await traveller.find('heading', 'Change password').click();
  await page.mouse.up();
  await traveller.press('button', 'Go back');
  // If the interrupted drag left an offset behind, the title would be further to the right than
  // before.
  await seeEqual(() => title.boundingBox(), place);
});

test('going back restores the keyboard focus, and the browser’s back button closes sheets but can’t leave a final step', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  const enterReference = traveller.find('menuitem', 'Enter a booking reference');

  await traveller.find('tab', 'More').press('Space');
  await enterReference.press('Space');
  await traveller.find('textbox', /^Last name/).press('Escape');
  await expectFocusOn(enterReference);
  const isFocusVisible = () =>
    enterReference.evaluate(element => element.matches(':focus-visible'));
  // The form was opened and closed by key, so the focus must be visible. Below, it is opened with
  // the mouse, and the focus returns without a ring even though Escape closes it.
  assert.equal(await isFocusVisible(), true);
  await traveller.press('tab', 'More');
  await enterReference.click();
  await traveller.find('textbox', /^Last name/).fill('W');
  await page.keyboard.press('Escape');
  await expectFocusOn(enterReference);
  assert.equal(await isFocusVisible(), false);

  await enterReference.press('Enter');
  await searchBooking(traveller, { reference: 'RTNP61', lastName: 'Whitcombe' });
  const viewBooking = traveller.find('button', 'View your booking');
  await viewBooking.waitFor();
  // Twice, because a guard that is used up by the first press would let the second one through.
  for (let times = 0; times < 2; times += 1) {
    await page.goBack();
    // Until the app has restored its history entry, another press would leave the page.
    await page.waitForFunction(() => window.history.state?.guards === 'the app');
  }
  await viewBooking.click();

  const addToCalendar = traveller.find('button', 'Add to calendar');
  const closeSheet = [() => page.getByRole('dialog').press('Escape'), () => page.goBack()];
  // Takes Escape and the back button in turn, twice each, so that each way of closing is also
  // tried after the other.
  for (const close of [...closeSheet, ...closeSheet]) {
    await addToCalendar.press('Enter');
    await page.getByRole('dialog').waitFor();
    await close();
    await expectFocusOn(addToCalendar);
  }
});

test('a web page hears no keys while another screen covers it', async t => {
  const traveller = await startAsGuest(t);
  await traveller.press('tab', 'More');
  await traveller.press('menuitem', 'Live train status & timetables');
  const body = traveller.page.frameLocator('iframe').locator('body');
  await body.getByRole('heading').first().waitFor();
  // Turns the web page into a text field, so that its content records the keys that reach it.
  await body.evaluate(element => {
    element.setAttribute('contenteditable', 'true');
    element.textContent = '';
  });
  await body.click();
  // This first key has to arrive. Without it, an unchanged page could also mean that typing never
  // worked.
  await traveller.page.keyboard.type('1');
  await openScreen(traveller, 'ChangePasswordScreen');
  await traveller.find('heading', 'Change password').waitFor();
  await traveller.page.keyboard.type('2');
  // A key that got through the covering screen would make this '12'.
  await seeEqual(() => body.textContent(), '1');
});

/** Where the phone draws its clock over the app. */
const CLOCK = { x: 24, y: 16, width: 64, height: 16 };

/**
 * Takes the average of each colour channel, from 0 to 255, and calls the area white if none is at
 * or below 240. Averages of 250, 250 and 250 count as white, while 255, 255 and 0, a yellow,
 * don't.
 */
async function isClockOnWhite(page: Page): Promise<boolean> {
  const { channels } = await sharp(await page.screenshot({ clip: CLOCK })).stats();
  return channels.every(({ mean }) => mean > 240);
}

test('no screen has a white clock on a white page', async t => {
  const traveller = await startAsGuest(t, { address: { bars: '47,34' } });
  const { page } = traveller;
  // Without animations, the pictures aren't taken while a screen is still sliding in.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  // The app tells the frame around it which colour the clock should have.
  await page.evaluate(() =>
    Object.defineProperty(window, 'frameElement', { value: document.createElement('iframe') }),
  );
  const isClockDark = () =>
    page.evaluate(() => window.frameElement?.getAttribute('data-status-bar') === 'dark');

  for (const name of REGISTERED_SCREENS) {
    // The logo of a top bar, which is no screen.
    if (name === 'NavBar') continue;
    await openScreen(traveller, name, {}, 'modal');
    // A dark clock is enough by itself, and the screenshot is taken only if it isn't dark. The
    // check is repeated because a screen may set the colour or draw its background a little later.
    await waitFor(
      `a readable clock above ${name}`,
      async () => (await isClockDark()) || !(await isClockOnWhite(page)),
    );
  }
});

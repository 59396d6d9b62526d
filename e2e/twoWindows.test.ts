/*
 * Two windows of one browser compete to run the app, and only one may have it open. Both tests let
 * the first window save its start, open a second that has to wait, and then close the first. In
 * the second test the waiting window is hidden, and must be shown before it takes over.
 */
import type { Page } from 'playwright-core';

import { startAsGuest, untilFirstStartSaved } from './steps';
import { test } from './traveller';

const seeWaiting = (window: Page) =>
  window.getByRole('heading', { name: 'Corvanta is already open in another window' }).waitFor();

test('a second window waits until the first is closed, then opens what that one has saved', async t => {
  const traveller = await startAsGuest(t);
  await untilFirstStartSaved(traveller);
  // A page in the same context shares storage with the first. Another traveller would have a
  // separate context and never meet this one.
  const second = await traveller.page.context().newPage();
  await second.goto('/');
  await seeWaiting(second);

  await traveller.page.close();
  await second.getByRole('button', { name: 'Continue as a guest' }).click();
  await second.getByRole('tab', { name: 'Home' }).waitFor();
});

test('a hidden window doesn’t take over while the first is reloading, but as soon as it is seen', async t => {
  const traveller = await startAsGuest(t);
  await untilFirstStartSaved(traveller);
  const second = await traveller.page.context().newPage();
  // The test browser shows all its windows at once.
  await second.addInitScript(() =>
    Object.defineProperty(document, 'hidden', { value: true, writable: true }),
  );
  await second.goto('/');
  await seeWaiting(second);

  // The reload leaves a gap in which a waiting window could step in. The press that follows
  // succeeds only if the first window got the app back.
  await traveller.page.reload();
  await traveller.press('button', 'Continue as a guest');
  await traveller.page.close();
  // Changing the property fires no event by itself, so the page has to be told by hand.
  await second.evaluate(() => {
    Object.assign(document, { hidden: false });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await second.getByRole('tab', { name: 'Home' }).waitFor();
});

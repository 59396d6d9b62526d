/*
 * Opens the same sheet twice, first with its animation code blocked and the network off, then with
 * both restored, to see that a failed load neither stops the sheet nor is kept.
 */
import { addBooking, startAsGuest } from './steps';
import { test } from './traveller';

/** Sheets that move are a file of their own, with the animation libraries. */
const MOVING_SHEET = /OpenedSheet[^/]*\.(js|bundle)/;

test('a sheet opens where its animation can’t be fetched, and the next one fetches it again', async t => {
  const traveller = await startAsGuest(t, { blocked: MOVING_SHEET });
  const { page } = traveller;
  await addBooking(traveller, { reference: 'RTNP61', lastName: 'Whitcombe' });
  const dialog = page.getByRole('dialog');
  const closeSheet = async () => {
    await dialog.getByRole('button', { name: 'Cancel' }).click();
    await dialog.waitFor({ state: 'detached' });
  };

  await page.context().setOffline(true);
  await traveller.press('button', 'Add to calendar');
  await closeSheet();

  await page.unroute(MOVING_SHEET);
  await page.context().setOffline(false);
  // The wait starts before the press, since a response that came earlier would be missed.
  const fetched = page.waitForResponse(MOVING_SHEET);
  await traveller.press('button', 'Add to calendar');
  await fetched;
  await closeSheet();
});

import { addBooking, trackingAnswered } from './steps';
import { test, Traveller } from './traveller';

/** What moves sheets and the places of the home tab is a file of its own. */
const MOTION = /motion[^/]*\.(js|bundle)/;

test('a sheet opens where its animation can’t be fetched, and the next one fetches it again', async t => {
  const traveller = await Traveller.arrive(t, { world: trackingAnswered, blocked: MOTION });
  const { page } = traveller;
  await traveller.press('button', 'OK');
  await traveller.press('button', 'Not now');
  await addBooking(traveller, { reference: 'RTNP61', lastName: 'Whitcombe' });
  const dialog = page.getByRole('dialog');
  const closeSheet = async () => {
    await dialog.getByRole('button', { name: 'Cancel' }).click();
    await dialog.waitFor({ state: 'detached' });
  };

  await page.context().setOffline(true);
  await traveller.press('button', 'Add to calendar');
  await closeSheet();

  await page.unroute(MOTION);
  await page.context().setOffline(false);
  const fetched = page.waitForResponse(MOTION);
  await traveller.press('button', 'Add to calendar');
  await fetched;
  await closeSheet();
});

/*
 * This test puts an older version's saved state on the phone, starts the app, and checks that the
 * slides about new features appear once and not after a reload. The state is written straight into
 * the app's database while the app is closed.
 */
import { seeInMiddle, seeTabsAlone, startAsGuest, untilSaved } from './steps';
import { test } from './traveller';
import type { Traveller } from './traveller';

/** Stores what an older version of the app would have left on the phone. */
async function comeFromOlderVersion(traveller: Traveller): Promise<void> {
  // Both saves must be finished before the app closes, or the record written below might lack
  // company or be overwritten by a late one.
  await untilSaved(traveller, 'launch', '"GDPRAccepted":true');
  await untilSaved(traveller, 'permissions', '"notificationNeverAskAgain":true');
  await traveller.closeApp();
  await traveller.page.evaluate(
    () =>
      new Promise<void>(resolve => {
        const opening = indexedDB.open('corvanta');
        opening.onsuccess = () => {
          const saving = opening.result.transaction('keyValue', 'readwrite');
          const launch = { GDPRAccepted: true, initial: false, whatsNewViewedVersion: '9.10.0' };
          saving.objectStore('keyValue').put(JSON.stringify(launch), 'store:launch');
          // The transaction's completion is awaited, not just the put, because only then is the
          // record committed for the next start.
          saving.oncomplete = () => resolve();
        };
      }),
  );
}

test('after an update the traveller sees what is new, once', async t => {
  const traveller = await startAsGuest(t);
  const { page } = traveller;
  await comeFromOlderVersion(traveller);

  await traveller.openApp();
  await traveller.find('button', 'Skip').waitFor();
  for (const title of ['Booking details', 'Journey breakdown']) {
    await page.getByTestId('whatsNew-slides').press('ArrowRight');
    await seeInMiddle(page.getByText(title));
  }
  await traveller.press('button', 'Finish');
  await traveller.press('button', 'Continue as a guest');
  // The reload must not come before the viewed version is stored, or the slides could rightly
  // appear again.
  await untilSaved(traveller, 'launch', '"whatsNewViewedVersion":"10.0.0"');
  await untilSaved(traveller, 'loginSplash', '"numberOfLaunches":2');

  await page.reload();
  await seeTabsAlone(traveller, ['Home', 'Book', 'Your bookings', 'More']);
});

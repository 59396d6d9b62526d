/*
 * Counts how many characters the app writes when a single small thing changes, and sets that
 * against the size of all stored bookings. The counter sits in the page, wrapped around
 * IndexedDB's `put`, so it has to be installed after the app has loaded and before the change.
 */
import type { Page } from 'playwright-core';

import type { Case } from './stage';
import { newPhoneWith, untilSaved, storeBookings } from './storedBookings';

declare global {
  interface Window {
    writtenCharacters: number;
  }
}

/** Counts the characters that the app saves from now on. */
function countWrites(page: Page): Promise<void> {
  return page.evaluate(() => {
    window.writtenCharacters = 0;
    const storage = IDBObjectStore.prototype;
    const put: IDBObjectStore['put'] = Reflect.get(storage, 'put');
    // The proxy forwards the call with the original store as `this`, so the app's saving goes on
    // as before. A text of 500 characters adds 500; keys aren't counted.
    storage.put = new Proxy(put, {
      apply: (write, store, [value, key]: [unknown, IDBValidKey]) => {
        window.writtenCharacters += String(value).length;
        return Reflect.apply(write, store, [value, key]);
      },
    });
  });
}

/** The smallest possible change: the network is gone, and the app stores that it is offline. */
export const smallChange: Case = async stage => {
  const bookings = await storeBookings();
  const phone = await newPhoneWith(stage, bookings);
  const page = await phone.newPage();
  await page.goto(stage.app.address);
  await page.getByRole('tab', { name: 'Your bookings' }).waitFor();
  // What the start itself saves must be written before the counting begins, or it would be added
  // to the small change.
  await untilSaved(page);
  await countWrites(page);
  await phone.request.post(`${stage.app.address}/_simulator/world`, { data: { offline: true } });
  // The request above changes the simulated world on the server; this message goes to listeners on
  // the same channel in the page that is already open.
  await page.evaluate(() =>
    new BroadcastChannel('simulator').postMessage({ offline: true, clockOffset: 0 }),
  );
  // Without this wait the counter would be read before the delayed save.
  await untilSaved(page);
  const written = await page.evaluate(() => window.writtenCharacters);
  await phone.close();
  return [
    {
      title: 'Written by one small change; the stored bookings',
      ours: written,
      against: JSON.stringify(bookings).length,
      unit: 'B',
      aim: 'a small change never rewrites the bookings',
    },
  ];
};

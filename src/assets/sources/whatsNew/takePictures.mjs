/**
 * Photographs the app for the slides that present it: start it with `npm start`, then run
 * `node src/assets/sources/whatsNew/takePictures.mjs http://localhost:8081`.
 */
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';

const [address] = process.argv.slice(2);
const folder = fileURLToPath(new URL('../../whatsNew/', import.meta.url));

const phones = {
  uk: { region: 'GB', language: 'en' },
  fr: { region: 'FR', language: 'fr' },
  nl: { region: 'NL', language: 'nl' },
};
const traveller = { email: 'tomas.verhaege@example.com', password: 'Lantern-Harbour-42' };
const trackingAnswered = { phone: { permissions: { tracking: 'granted' } } };

const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
  args: ['--no-sandbox'],
});

async function signIn(page, phone) {
  const press = testId => page.getByTestId(testId).filter({ visible: true }).click();
  await page.request.post('/_simulator/world', { data: trackingAnswered });
  await page.goto(`/?${new URLSearchParams(phone)}`);
  await page.getByRole('button', { name: 'OK' }).click();
  // The question about notifications ends with the button that declines.
  await page.getByTestId('pictogram-notificationLight').waitFor();
  await page.getByRole('button').last().click();
  await press('tab-MoreScreen');
  await press('button-action-loginButton');
  await page.getByTestId('input-email').fill(traveller.email);
  await page.getByTestId('input-password').fill(traveller.password);
  await press('button-action-login');
  await page.getByTestId('userAvatar-userName').waitFor();
}

/** The way through the app, with a picture at each stop. */
async function visitScreens(page, takePicture) {
  await page.getByTestId('tab-YourBookingsScreen').click();
  const [booking] = await page.getByTestId(/^upcomingBooking-/).all();
  await takePicture('bookings_list');

  await booking.click();
  await takePicture('booking_details');
  // Until the journey has a screen of its own, its card stands for it.
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 495);
  await takePicture('journey_breakdown');
}

async function drawInPhone(picture, path) {
  const page = await browser.newPage({ deviceScaleFactor: 1.5 });
  const frame = 'display:inline-block;padding:10px;border-radius:44px;background:#00286A';
  const glass = 'display:block;border-radius:34px';
  const source = `data:image/png;base64,${picture.toString('base64')}`;
  await page.setContent(
    `<div id="phone" style="${frame}"><img width="390" style="${glass}" src="${source}"></div>`,
  );
  await page.locator('#phone').screenshot({ path, omitBackground: true });
  await page.close();
}

for (const [prefix, phone] of Object.entries(phones)) {
  const context = await browser.newContext({
    baseURL: address,
    viewport: { width: 390, height: 760 },
    deviceScaleFactor: 2,
    locale: 'en-GB',
  });
  const page = await context.newPage();
  await signIn(page, phone);
  await visitScreens(page, async name => {
    // What moves has come to rest, and the pictures are there.
    await page.waitForTimeout(2000);
    await drawInPhone(await page.screenshot(), `${folder}${prefix}_${name}.png`);
  });
  await context.close();
}
await browser.close();

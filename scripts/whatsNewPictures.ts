/**
 * Takes the screenshots for the "what's new" slides. Start the app with `npm start`, then run `npx
 * tsx scripts/whatsNewPictures.ts http://localhost:8081`.
 */
import { chromium } from 'playwright-core';
import type { Page } from 'playwright-core';

import { startBrowser } from '../e2e/browser';
import { sampleCustomers, SAMPLE_PASSWORD } from '../simulator/samples/customers';
import { withPaint } from './scenes/paint';

const [address] = process.argv.slice(2);

const phones = {
  uk: { region: 'GB', language: 'en' },
  de: { region: 'DE', language: 'de' },
  fr: { region: 'FR', language: 'fr' },
  nl: { region: 'NL', language: 'nl' },
};
const WIDTH = 390;
const HEIGHT = 760;
const EDGE = 10;

const press = (page: Page, testId: string) =>
  page.getByTestId(testId).filter({ visible: true }).last().click();

async function signIn(page: Page, phone: Record<string, string>) {
  await page.request.post('/_simulator/world', {
    data: { phone: { permissions: { tracking: 'granted' } } },
  });
  await page.goto(`/?${new URLSearchParams(phone).toString()}`);
  await page.getByRole('button', { name: 'OK' }).click();
  // The question about notifications is answered with "Not now".
  await page.getByTestId('pictogram-notificationLight').waitFor();
  await page.getByRole('button').last().click();
  await press(page, 'tab-MoreScreen');
  await press(page, 'button-action-loginButton');
  await page.getByTestId('input-email').fill(sampleCustomers.tier2.email);
  await page.getByTestId('input-password').fill(SAMPLE_PASSWORD);
  await press(page, 'button-action-login');
  await page.getByTestId('userAvatar-userName').waitFor();
}

/** The steps through the app, with a screenshot at each. */
async function visitScreens(page: Page, takePicture: (name: string) => Promise<void>) {
  await page.getByTestId('tab-YourBookingsScreen').click();
  const booking = page.getByTestId(/^upcomingBooking-/).first();
  await booking.waitFor();
  await takePicture('bookings_list');

  await booking.click();
  await takePicture('booking_details');
  // This one has a change of trains.
  await page.evaluate(() => window.openScreen('FindBookingScreen'));
  const fields = page.getByRole('textbox').filter({ visible: true });
  await fields.first().fill('CHGB27');
  await fields.last().fill('Whitcombe');
  await press(page, 'button-action-findBooking-save');
  await press(page, 'button-action-view-booking');
  await press(page, 'journey-breakdown-cta');
  await takePicture('journey_breakdown');
}

/** The display in the drawing of a phone. */
const drawPhone = (picture: Buffer) => {
  const [width, height] = [WIDTH + 2 * EDGE, HEIGHT + 2 * EDGE];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
<rect width="${width}" height="${height}" rx="44" fill="#00286A"/>
<clipPath id="glass"><rect x="${EDGE}" y="${EDGE}" width="${WIDTH}" height="${HEIGHT}" rx="34"/></clipPath>
<image x="${EDGE}" y="${EDGE}" width="${WIDTH}" height="${HEIGHT}" clip-path="url(#glass)" href="data:image/png;base64,${picture.toString('base64')}"/>
</svg>`;
};

void withPaint(async paint => {
  const server = await startBrowser();
  const browser = await chromium.connect(server.wsEndpoint());
  for (const [prefix, phone] of Object.entries(phones)) {
    const context = await browser.newContext({
      baseURL: address,
      viewport: { width: WIDTH, height: HEIGHT },
      deviceScaleFactor: 2,
      locale: 'en-GB',
    });
    const page = await context.newPage();
    await signIn(page, phone);
    await visitScreens(page, async name => {
      // Waits until animations have finished and pictures have loaded.
      await page.waitForTimeout(2000);
      await paint(drawPhone(await page.screenshot()), `whatsNew/${prefix}_${name}.png`, 1.5);
    });
    await context.close();
  }
  await server.close();
});

/**
 * Draws the pictures of the destinations into src/assets/bookingDetails: `npx tsx
 * scripts/destinations.ts`, or only those that are named: `… destinations.ts paris lyon`.
 */
import { join } from 'node:path';
import { chromium } from 'playwright-core';

import { places } from './destinations/places';
import { drawScene } from './destinations/scene';

const FOLDER = join(__dirname, '../src/assets/bookingDetails');

/** The others are PNG. */
const JPEGS = ['ads', 'anyUkDestination'];

async function drawDestinations(names: string[]) {
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--no-sandbox'],
  });
  const page = await browser.newPage({ deviceScaleFactor: 2 });
  for (const [name, place] of Object.entries(places)) {
    if (names.length > 0 && !names.includes(name)) continue;
    await page.setContent(`<body style="margin:0;line-height:0">${drawScene(place)}`);
    await page
      .locator('svg')
      .screenshot(
        JPEGS.includes(name)
          ? { path: join(FOLDER, `${name}.jpg`), type: 'jpeg', quality: 90 }
          : { path: join(FOLDER, `${name}.png`) },
      );
  }
  await browser.close();
}

void drawDestinations(process.argv.slice(2));

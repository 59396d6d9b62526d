/**
 * Draws the PNG pictures of src/assets from their vector sources: `npx tsx scripts/pictures.ts`.
 * Screens get three densities of a picture; app icons and their like are used in one.
 */
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { chromium } from 'playwright-core';

const assets = join(__dirname, '../src/assets');
const sources = join(assets, 'sources');
const inOneDensity = /^brand\/(appIcon|favicon)/;

async function drawPictures() {
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--no-sandbox'],
  });
  const files = readdirSync(sources, { recursive: true, encoding: 'utf8' });
  const drawings = files.filter(file => file.endsWith('.svg'));

  for (const density of [1, 2, 3]) {
    const page = await browser.newPage({ deviceScaleFactor: density });
    for (const file of drawings) {
      if (density > 1 && inOneDensity.test(file)) continue;
      const name = join(assets, file.slice(0, -'.svg'.length));
      mkdirSync(dirname(name), { recursive: true });
      const drawing = readFileSync(join(sources, file), 'utf8');
      await page.setContent(`<body style="margin:0;line-height:0">${drawing}`);
      await page.locator('svg').screenshot({
        path: density === 1 ? `${name}.png` : `${name}@${density}x.png`,
        omitBackground: true,
      });
    }
  }
  await browser.close();
}

void drawPictures();

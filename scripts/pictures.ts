/**
 * Draws the PNG pictures of src/assets from their vector sources: `npx tsx scripts/pictures.ts`.
 * A picture comes in three densities, or in one when its source says `data-densities="1"`. The name
 * `hotel.jpg.svg` asks for a JPEG.
 */
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { join, parse } from 'node:path';
import { chromium } from 'playwright-core';

const assets = join(__dirname, '../src/assets');
const sources = join(assets, 'sources');
const inOneDensity = 'data-densities="1"';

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
      const drawing = readFileSync(join(sources, file), 'utf8');
      if (density > 1 && drawing.includes(inOneDensity)) continue;

      const { dir, name } = parse(join(assets, file));
      const isPhoto = name.endsWith('.jpg');
      mkdirSync(dir, { recursive: true });
      await page.setContent(`<body style="margin:0;line-height:0">${drawing}`);
      await page.locator('svg').screenshot({
        path: join(dir, isPhoto ? name : `${name}${density === 1 ? '' : `@${density}x`}.png`),
        ...(isPhoto ? { type: 'jpeg', quality: 85 } : { omitBackground: true }),
      });
    }
  }
  await browser.close();
}

void drawPictures();

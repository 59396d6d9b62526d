import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { chromium } from 'playwright-core';
import sharp from 'sharp';

import { startBrowser } from '../../e2e/browser';

const ASSETS = join(__dirname, '../../src/assets');

/** The heading font, for the few drawings that contain text. */
const serif = readFileSync(
  require.resolve('@expo-google-fonts/fraunces/600SemiBold/Fraunces_600SemiBold.ttf'),
  'base64',
);
const page = (drawing: string) =>
  `<style>@font-face{font-family:Fraunces;src:url(data:font/ttf;base64,${serif})}</style><body style="margin:0;line-height:0">${drawing}`;

/** Renders an SVG to a file in src/assets, with the given number of pixels per point. */
export type Paint = (drawing: string, file: string, density: number) => Promise<void>;

/**
 * Provides a browser that renders drawings to files. With a palette of 256 colours most files are a
 * third of the size without a visible difference, but plain gradients are smaller without one.
 */
export async function withPaint(work: (paint: Paint) => Promise<void>): Promise<void> {
  const server = await startBrowser();
  const browser = await chromium.connect(server.wsEndpoint());
  const tabs = new Map<number, ReturnType<typeof browser.newPage>>();

  await work(async (drawing, file, density) => {
    const opening = tabs.get(density) ?? browser.newPage({ deviceScaleFactor: density });
    tabs.set(density, opening);
    const tab = await opening;
    await tab.setContent(page(drawing));
    await tab.evaluate(() => document.fonts.ready);
    const shot = sharp(await tab.locator('svg').first().screenshot({ omitBackground: true }));
    const path = join(ASSETS, file);
    mkdirSync(dirname(path), { recursive: true });
    if (file.endsWith('.jpg')) {
      await shot.jpeg({ quality: 82, mozjpeg: true }).toFile(path);
      return;
    }
    const full = await shot.png({ effort: 10, palette: false }).toBuffer();
    const indexed = await shot.png({ effort: 10, palette: true, dither: 0.7 }).toBuffer();
    writeFileSync(path, indexed.length < full.length ? indexed : full);
  });
  await server.close();
}

import { accessSync, constants, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';
import type { BrowserServer } from 'playwright-core';

const NAMES = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
];

const MAC_APPS = ['Google Chrome', 'Chromium', 'Microsoft Edge'].map(
  name => `/Applications/${name}.app/Contents/MacOS/${name}`,
);

function canRun(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function findInstalled(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = folders.flatMap(folder => NAMES.map(name => join(folder, name)));
  return [...onPath, ...MAC_APPS].find(canRun);
}

/**
 * The browser that came with the packages, for a machine without one. It unpacks two libraries only
 * where it takes itself to run on one provider's servers, and it looks for its fonts in `/tmp` only.
 * Without a font it ends at the first form field.
 */
async function unpackOwn(): Promise<string> {
  process.env.AWS_LAMBDA_JS_RUNTIME ??= 'nodejs20.x';
  const { default: packed } = await import('@sparticuz/chromium');
  const executable = await packed.executablePath();
  const fonts = join(tmpdir(), 'fonts');
  writeFileSync(
    join(fonts, 'fonts.conf'),
    `<fontconfig><dir>${fonts}</dir><cachedir>${fonts}/cache</cachedir></fontconfig>`,
  );
  process.env.FONTCONFIG_PATH = fonts;
  return executable;
}

/** Starts the browser that `CHROMIUM` names, else an installed one, else the one from the packages. */
export async function startBrowser(): Promise<BrowserServer> {
  const executablePath = process.env.CHROMIUM || findInstalled() || (await unpackOwn());
  return chromium.launchServer({ executablePath, headless: true });
}

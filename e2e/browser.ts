import { accessSync, constants } from 'node:fs';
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
 * The browser that came with the packages, for a machine without one. Its two missing libraries are
 * unpacked only where it takes itself to run on a server of one provider.
 */
async function unpackOwn(): Promise<string> {
  process.env.AWS_LAMBDA_JS_RUNTIME ??= 'nodejs20.x';
  const { default: packed } = await import('@sparticuz/chromium');
  return packed.executablePath();
}

/** Starts the browser that `CHROMIUM` names, else an installed one, else the one from the packages. */
export async function startBrowser(): Promise<BrowserServer> {
  const executablePath = process.env.CHROMIUM || findInstalled() || (await unpackOwn());
  return chromium.launchServer({ executablePath, headless: true });
}

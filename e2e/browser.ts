import { accessSync, constants, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';
import type { BrowserContext, BrowserContextOptions, BrowserServer } from 'playwright-core';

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

/** Installed for everybody, or for one user. */
const WINDOWS_APPS = ['PROGRAMFILES', 'PROGRAMFILES(X86)', 'LOCALAPPDATA']
  .flatMap(name => process.env[name] ?? [])
  .flatMap(folder => [
    join(folder, 'Google/Chrome/Application/chrome.exe'),
    join(folder, 'Microsoft/Edge/Application/msedge.exe'),
  ]);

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
  return [...onPath, ...MAC_APPS, ...WINDOWS_APPS].find(canRun);
}

/**
 * The browser that came with the packages, for a Linux machine without one. It unpacks two libraries
 * only where it takes itself to run on one provider's servers, and it looks for its fonts in `/tmp`
 * only. Without a font it ends at the first form field.
 */
async function unpackOwn(): Promise<string> {
  if (process.platform !== 'linux') throw new Error('Browser tests need Chrome or Edge');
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

/** The browser that `CHROMIUM` names, else an installed one, else the one from the packages. */
const findBrowser = async () => process.env.CHROMIUM || findInstalled() || (await unpackOwn());

export async function startBrowser(): Promise<BrowserServer> {
  return chromium.launchServer({ executablePath: await findBrowser(), headless: true });
}

/**
 * A browser of its own with an empty profile, which goes when it closes. Unlike the private windows
 * of `startBrowser` it keeps compiled scripts from visit to visit, as travellers' browsers do.
 */
export async function openProfile(options: BrowserContextOptions): Promise<BrowserContext> {
  const executablePath = await findBrowser();
  return chromium.launchPersistentContext('', { ...options, executablePath, headless: true });
}

import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import type { Browser } from 'playwright-core';
import { startBrowser } from '../../e2e/browser';

const RUNS = 10;
const SLOWED = 4;

function bundle(entry: string): string {
  const folder = mkdtempSync(join(tmpdir(), 'texts-'));
  const file = join(folder, 'page.js');
  const bundling = `export:embed --platform web --dev false --minify true --entry-file bench/texts/${entry}.ts --bundle-output ${file}`;
  execFileSync(process.execPath, [require.resolve('expo/bin/cli'), ...bundling.split(' ')], {
    stdio: 'ignore',
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  const code = readFileSync(file, 'utf8');
  rmSync(folder, { recursive: true });
  return code;
}

/** Milliseconds from the bundle's first line to its first text, on a slowed processor. */
async function measureOnce(browser: Browser, code: string): Promise<number> {
  const page = await browser.newPage();
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.route('**', route =>
    route.fulfill({ contentType: 'text/html', body: '<!doctype html><title>-</title>' }),
  );
  await page.goto('http://texts.example/');
  await page.addScriptTag({ content: `performance.mark('entry');${code}` });
  const duration = await page.evaluate(
    () => performance.getEntriesByName('first text')[0]?.duration ?? Number.NaN,
  );
  await page.close();
  return duration;
}

async function measureMedian(browser: Browser, code: string): Promise<number> {
  const durations: number[] = [];
  for (let run = 0; run < RUNS; run += 1) durations.push(await measureOnce(browser, code));
  return durations.sort((a, b) => a - b)[RUNS / 2] ?? Number.NaN;
}

/** What a German traveller's start pays for the texts, and what the other eight markets add to it. */
export async function measureTexts() {
  const server = await startBrowser();
  const browser = await chromium.connect(server.wsEndpoint());
  try {
    const nine = await measureMedian(browser, bundle('nineMarkets'));
    const one = await measureMedian(browser, bundle('oneMarket'));
    console.log(`first text: ${nine.toFixed(1)} ms, with one market ${one.toFixed(1)} ms`);
  } finally {
    await browser.close();
    await server.close();
  }
}

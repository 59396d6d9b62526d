/*
 * Compares how soon the first text appears when a bundle holds the texts of nine markets and when
 * it holds those of one. Each bundle is built once with Expo's command line and then run as a
 * script on slowed, otherwise empty pages, a new phone for each run.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { compareMedians, newPhone, openSlowly } from '../stage';
import type { Case, Stage } from '../stage';

function bundle(entry: string): string {
  // A folder of its own keeps the two bundles apart, as both are called page.js.
  const folder = mkdtempSync(join(tmpdir(), 'texts-'));
  const file = join(folder, 'page.js');
  const bundling = `export:embed --platform web --dev false --minify true --entry-file bench/texts/${entry}.ts --bundle-output ${file}`;
  // Throws if the export fails, so nothing is timed with a broken bundle. Its output is discarded.
  execFileSync(process.execPath, [require.resolve('expo/bin/cli'), ...bundling.split(' ')], {
    stdio: 'ignore',
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  const code = readFileSync(file, 'utf8');
  rmSync(folder, { recursive: true });
  return code;
}

/** Milliseconds from the bundle's first line until its first text. */
async function timeFirstText({ browser }: Stage, code: string): Promise<number> {
  const phone = await newPhone(browser);
  const page = await openSlowly(phone);
  // An inline script runs as it is inserted, with the mark ahead of the bundle's code. The
  // duration is then read from the entry named 'first text'; without one the result is NaN.
  await page.addScriptTag({ content: `performance.mark('entry');${code}` });
  const duration = await page.evaluate(
    () => performance.getEntriesByName('first text')[0]?.duration ?? Number.NaN,
  );
  await phone.close();
  return duration;
}

/** The cost of the other eight markets' texts for a start in German. */
export const texts: Case = async stage => {
  // Both builds block until they are done, so neither competes with the timing that follows.
  const [nine, one] = [bundle('nineMarkets'), bundle('oneMarket')];
  return [
    {
      title: 'First German text: all nine markets’ texts; only the German ones',
      ...(await compareMedians(
        () => timeFirstText(stage, nine),
        () => timeFirstText(stage, one),
      )),
      unit: 'ms',
    },
  ];
};

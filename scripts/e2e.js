// Runs the browser tests against the exported app: `npm run e2e`, or `npm run e2e -- start` for
// files with "start" in their name.
const { spawn } = require('node:child_process');
const { mkdtempSync, readFileSync, readdirSync, rmSync } = require('node:fs');
const { availableParallelism, tmpdir } = require('node:os');
const path = require('node:path');
const { exportApp } = require('./exportApp');

require('tsx/cjs');
const { startBrowser } = require('../e2e/browser');
const { serveApp } = require('../simulator/serve');

const folder = path.resolve(__dirname, '../e2e');

/**
 * Tests spend half of their time waiting, but with too many at once they all wait for the browser.
 */
const SIDE_BY_SIDE = Math.min(availableParallelism(), 12);

function findFiles(name = '') {
  const files = readdirSync(folder).filter(
    file => file.endsWith('.test.ts') && file.includes(name),
  );
  if (files.length === 0) throw new Error(`No test file has "${name}" in its name`);
  return files.map(file => path.join(folder, file));
}

/**
 * Runs all tests of the files, or only those with the given titles. Returns the titles of failed
 * ones.
 */
async function play(files, { places, titles, addresses }) {
  const notes = mkdtempSync(path.join(tmpdir(), 'e2e-'));
  const failures = path.join(notes, 'failed');
  const options = [
    '--import=tsx',
    '--test-reporter=spec',
    '--test-reporter-destination=stdout',
    `--test-reporter=${require.resolve('./failedTests')}`,
    `--test-reporter-destination=${failures}`,
  ];
  const tests = spawn(
    process.execPath,
    [...options, require.resolve('./playTests'), String(places), ...files],
    {
      stdio: ['ignore', 'inherit', 'inherit'],
      env: { ...process.env, ...addresses, ...(titles && { ONLY_TESTS: JSON.stringify(titles) }) },
    },
  );
  const code = await new Promise(resolve => tests.on('close', resolve));
  const failed = readFileSync(failures, 'utf8').split('\n').filter(Boolean);
  rmSync(notes, { recursive: true });
  return { isGreen: code === 0, failed };
}

/**
 * Tests that fail on a busy machine are run again on their own. If they then pass, that is
 * reported.
 */
async function playAgain(files, titles, addresses) {
  console.log(`\nOnce more, one at a time: ${titles.length} that failed\n`);
  const { isGreen, failed } = await play(files, { places: 1, titles, addresses });
  const unreliable = titles.filter(title => !failed.includes(title));
  if (unreliable.length > 0) {
    console.log('\nUnreliable, to be mended; passed only when played alone:');
    for (const title of unreliable) console.log(`  ${title}`);
  }
  return isGreen;
}

async function run() {
  const files = findFiles(process.argv[2]);
  const app = await serveApp(exportApp());
  const browser = await startBrowser();
  const addresses = { APP_ADDRESS: app.address, BROWSER_ADDRESS: browser.wsEndpoint() };

  const { isGreen, failed } = await play(files, { places: SIDE_BY_SIDE, addresses });
  const isGreenAtLast = failed.length > 0 ? await playAgain(files, failed, addresses) : isGreen;
  process.exitCode = isGreenAtLast ? 0 : 1;
  await browser.close();
  app.close();
}

run().catch(error => {
  console.error(error);
  process.exit(1);
});

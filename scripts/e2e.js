// Browser tests against the exported app: `npm run e2e`, or `npm run e2e -- start` for the files
// whose name has "start" in it.
const { spawn } = require('node:child_process');
const { mkdtempSync, readFileSync, readdirSync, rmSync } = require('node:fs');
const { availableParallelism, tmpdir } = require('node:os');
const path = require('node:path');
const { pathToFileURL } = require('node:url');
const { exportApp } = require('./exportApp');

require('./simulatorSettings');
require('tsx/cjs');
const { startBrowser } = require('../e2e/browser');
const { serveApp } = require('../simulator/serve');

const folder = path.resolve(__dirname, '../e2e');

/** Tests mostly wait. More than 12 at once would be limited by the browser. */
const SIDE_BY_SIDE = Math.min(availableParallelism(), 12);

function findFiles(name = '') {
  const files = readdirSync(folder).filter(
    file => file.endsWith('.test.ts') && file.toLowerCase().includes(name.toLowerCase()),
  );
  if (files.length === 0) throw new Error(`No test file has "${name}" in its name`);
  return files.map(file => path.join(folder, file));
}

/** Runs the tests of these files, or only those with the given titles. */
async function play(files, { places, titles, addresses }) {
  const folderOfNotes = mkdtempSync(path.join(tmpdir(), 'e2e-'));
  const notes = path.join(folderOfNotes, 'outcomes');
  const options = [
    '--import=tsx',
    '--test-reporter=spec',
    '--test-reporter-destination=stdout',
    `--test-reporter=${pathToFileURL(require.resolve('./testOutcomes')).href}`,
    `--test-reporter-destination=${notes}`,
  ];
  const tests = spawn(
    process.execPath,
    [...options, require.resolve('./playTests'), String(places), ...files],
    {
      stdio: ['ignore', 'inherit', 'inherit'],
      env: { ...process.env, ...addresses, ...(titles && { ONLY_TESTS: JSON.stringify(titles) }) },
    },
  );
  await new Promise(resolve => tests.on('close', resolve));
  const { exitCode, signalCode } = tests;
  const lines = readFileSync(notes, 'utf8').split('\n').filter(Boolean);
  rmSync(folderOfNotes, { recursive: true });
  // The last line of a test counts.
  const outcomes = new Map(lines.map(line => line.split('\t')));
  const findTitles = outcome => [...outcomes.keys()].filter(key => outcomes.get(key) === outcome);
  const passed = findTitles('pass');
  const failed = findTitles('fail');
  // If the process is killed, maybe for lack of memory, some tests have no outcome.
  const unfinished = findTitles('enqueue');
  if (unfinished.length > 0) {
    console.log(
      `\nFAILED: the tests ended early (${signalCode ?? `exit code ${exitCode}`}), before these:`,
    );
    for (const title of unfinished) console.log(`  ${title}`);
  } else if (exitCode !== 0 && failed.length === 0) {
    console.log('\nFAILED: there was an error outside the tests, see above');
  }
  return { isGreen: exitCode === 0, passed, failed: [...failed, ...unfinished] };
}

/**
 * Runs tests that failed or didn't finish again, one at a time. If they pass then, they are reported
 * as unreliable.
 */
async function playTwice(files, addresses) {
  const first = await play(files, { places: SIDE_BY_SIDE, addresses });
  if (first.failed.length === 0) return { ...first, unreliable: [] };
  console.log(`\nRunning ${first.failed.length} failed tests again, one at a time\n`);
  const second = await play(files, { places: 1, titles: first.failed, addresses });
  const unreliable = second.passed;
  return {
    isGreen: second.isGreen,
    passed: [...first.passed, ...unreliable],
    failed: first.failed.filter(title => !unreliable.includes(title)),
    unreliable,
  };
}

/** The last line has the same format as Jest's summary. */
function summarise({ passed, failed, unreliable }) {
  if (unreliable.length > 0) {
    console.log('\nUnreliable, please fix: these passed only when run alone');
    for (const title of unreliable) console.log(`  ${title}`);
  }
  const failures = failed.length > 0 ? `${failed.length} failed, ` : '';
  const total = passed.length + failed.length;
  console.log(`\nTests:       ${failures}${passed.length} passed, ${total} total`);
}

async function run() {
  const files = findFiles(process.argv[2]);
  const app = await serveApp(exportApp());
  const browser = await startBrowser();
  const outcome = await playTwice(files, {
    APP_ADDRESS: app.address,
    BROWSER_ADDRESS: browser.wsEndpoint(),
  });
  summarise(outcome);
  process.exitCode = outcome.isGreen ? 0 : 1;
  await browser.close();
  app.close();
}

run().catch(error => {
  console.error(error);
  process.exit(1);
});

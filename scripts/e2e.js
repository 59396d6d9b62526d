// Browser tests against the exported app: `npm run e2e`, or `npm run e2e -- start` for the files
// whose name has "start" in it.
const { spawn } = require('node:child_process');
const { readdirSync } = require('node:fs');
const path = require('node:path');
const { exportApp } = require('./exportApp');

require('tsx/cjs');
const { startBrowser } = require('../e2e/browser');
const { serveApp } = require('../simulator/serve');

/** More would slow each other down, and the app measures its own times. */
const SIDE_BY_SIDE = 3;

async function run() {
  const folder = path.resolve(__dirname, '../e2e');
  const files = readdirSync(folder)
    .filter(file => file.endsWith('.test.ts') && file.includes(process.argv[2] ?? ''))
    .map(file => path.join(folder, file));
  if (files.length === 0) throw new Error(`No test file has "${process.argv[2]}" in its name`);

  const app = await serveApp(exportApp());
  const browser = await startBrowser();
  const tests = spawn(
    process.execPath,
    [
      '--import',
      'tsx',
      '--test',
      '--test-reporter=spec',
      '--test-timeout=180000',
      `--test-concurrency=${SIDE_BY_SIDE}`,
      ...files,
    ],
    {
      stdio: ['ignore', 'inherit', 'inherit'],
      env: { ...process.env, APP_ADDRESS: app.address, BROWSER_ADDRESS: browser.wsEndpoint() },
    },
  );
  process.exitCode = await new Promise(resolve => tests.on('close', code => resolve(code ?? 1)));
  await browser.close();
  app.close();
}

run().catch(error => {
  console.error(error);
  process.exit(1);
});

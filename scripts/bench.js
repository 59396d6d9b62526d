// Compares the exported app with a bare page of the same stack, and prints the ratios. `npm run
// bench -- cold` runs only cases with "cold" in their name.
const path = require('node:path');
const { exportApp } = require('./exportApp');

require('./simulatorSettings');
// Registers tsx with `require`, so that modules required after it can be TypeScript.
require('tsx/cjs');
const { chromium } = require('playwright-core');
const { cases } = require('../bench/cases');
const { closePhones } = require('../bench/stage');
const { startBrowser } = require('../e2e/browser');
const { serveApp } = require('../simulator/serve');

const barePage = path.resolve(__dirname, '../bench/barePage');

/**
 * Each side keeps its export folder next to what `serveApp` returns, among it the `close` that
 * `run` calls at the end.
 */
async function serveExport(platform, project) {
  const folder = exportApp({ project, platform });
  return { folder, ...(await serveApp(folder)) };
}

function print({ title, ours, against, unit, aim }) {
  const measured = `${ours.toFixed(0)} ${unit} / ${against.toFixed(0)} ${unit}`;
  // Below 1, ours is the smaller figure: 300 against 200 prints 1.50, and 150 against 200 prints
  // 0.75.
  const ratio = (ours / against).toFixed(2);
  console.log(`${ratio.padStart(6)}  ${title}: ${measured}${aim ? `. Aim: ${aim}` : ''}`);
}

/** A case that fails doesn't stop the others. */
async function measureAll(chosen, stage) {
  for (const [name, measure] of chosen) {
    try {
      // Comparisons are printed as they arrive, so those made before a case fails still appear.
      for await (const comparison of await measure(stage)) print(comparison);
    } catch (error) {
      console.log(`FAILED  ${name}: ${error.stack}`);
      // Unlike `process.exit`, this lets the remaining cases run, and the process still ends with
      // 1.
      process.exitCode = 1;
      await closePhones(stage);
    }
  }
}

async function run() {
  // Without an argument the empty text is part of each name, so all cases are chosen.
  const chosen = Object.entries(cases).filter(([name]) => name.includes(process.argv[2] ?? ''));
  const platform = chosen.some(([name]) => name === 'bundleSize') ? 'all' : 'web';
  const sides = {
    app: await serveExport(platform),
    barePage: await serveExport(platform, barePage),
  };
  const server = await startBrowser();
  const browser = await chromium.connect(server.wsEndpoint());
  await measureAll(chosen, { browser, ...sides });
  await server.close();
  sides.app.close();
  sides.barePage.close();
}

run().catch(error => {
  console.error(error);
  process.exit(1);
});

// Compares the exported app with a bare page of the same stack, and prints the ratios. `npm run
// bench -- cold` runs only cases with "cold" in their name.
const path = require('node:path');
const { exportApp } = require('./exportApp');

require('tsx/cjs');
const { chromium } = require('playwright-core');
const { cases } = require('../bench/cases');
const { startBrowser } = require('../e2e/browser');
const { serveApp } = require('../simulator/serve');

const barePage = path.resolve(__dirname, '../bench/barePage');

async function serveExport(project) {
  const folder = exportApp({ project, platform: 'all' });
  return { folder, ...(await serveApp(folder)) };
}

function print({ title, ours, against, unit, aim }) {
  const measured = `${ours.toFixed(0)} ${unit} / ${against.toFixed(0)} ${unit}`;
  const ratio = (ours / against).toFixed(2);
  console.log(`${ratio.padStart(6)}  ${title}: ${measured}${aim ? `. Aim: ${aim}` : ''}`);
}

async function run() {
  const chosen = Object.entries(cases).filter(([name]) => name.includes(process.argv[2] ?? ''));
  const sides = { app: await serveExport(), barePage: await serveExport(barePage) };
  const server = await startBrowser();
  const browser = await chromium.connect(server.wsEndpoint());
  for (const [, measure] of chosen) (await measure({ browser, ...sides })).forEach(print);
  await server.close();
  sides.app.close();
  sides.barePage.close();
}

run().catch(error => {
  console.error(error);
  process.exit(1);
});

// Runs the phones' own bundles in Node, with stand-ins for everything native: `npm run phones`, or
// `npm run phones -- ios` for one of them.
const { spawn } = require('node:child_process');
const path = require('node:path');
const { exportPhones } = require('./exportApp');

require('./simulatorSettings');
require('tsx/cjs');
const { serveApp } = require('../simulator/serve');

const root = path.resolve(__dirname, '..');
const platforms = process.argv[2] ? [process.argv[2]] : ['android', 'ios'];

async function run() {
  const folder = exportPhones();
  const services = await serveApp(folder);
  const files = platforms.map(platform => `phones/${platform}.test.ts`);
  const tests = spawn(
    process.execPath,
    ['--import=tsx', '--test', '--test-reporter=spec', ...files],
    {
      cwd: root,
      stdio: ['ignore', 'inherit', 'inherit'],
      env: { ...process.env, EXPORTED_PHONES: folder, SERVICES_ADDRESS: services.address },
    },
  );
  process.exitCode = await new Promise(resolve => tests.on('close', resolve));
  services.close();
}

run().catch(error => {
  console.error(error);
  process.exit(1);
});

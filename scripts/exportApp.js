const { execFileSync } = require('node:child_process');
const { mkdtempSync, rmSync } = require('node:fs');
const { tmpdir } = require('node:os');
const path = require('node:path');

const root = path.resolve(__dirname, '..');

/**
 * Exports the app into a folder that goes when the script ends. `EXPORTED_APP` names one that exists
 * already, so that one export for all platforms can serve several scripts.
 */
function exportApp({ project = root, platform = 'web' } = {}) {
  if (process.env.EXPORTED_APP && project === root) return path.resolve(process.env.EXPORTED_APP);
  const folder = mkdtempSync(path.join(tmpdir(), 'exported-app-'));
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  const expo = require.resolve('expo/bin/cli');
  execFileSync(process.execPath, [expo, 'export', '--platform', platform, '--output-dir', folder], {
    cwd: project,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: {
      ...process.env,
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      SIMULATED_SERVICES: 'allowed',
    },
  });
  return folder;
}

module.exports = { exportApp };

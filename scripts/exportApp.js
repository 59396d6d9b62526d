const { execFileSync } = require('node:child_process');
const { mkdtempSync, rmSync } = require('node:fs');
const { tmpdir } = require('node:os');
const path = require('node:path');

const root = path.resolve(__dirname, '..');

/**
 * Exports the app to a temporary folder. If `EXPORTED_APP` names an existing export, that one is
 * used, so that several scripts can share it.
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

const { execFileSync } = require('node:child_process');
const { mkdtempSync, rmSync } = require('node:fs');
const { tmpdir } = require('node:os');
const path = require('node:path');

const root = path.resolve(__dirname, '..');

/** Exports a project to a temporary folder. */
function runExport(project, options, settings) {
  const folder = mkdtempSync(path.join(tmpdir(), 'exported-app-'));
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  const expo = require.resolve('expo/bin/cli');
  execFileSync(process.execPath, [expo, 'export', ...options, '--output-dir', folder], {
    cwd: project,
    // Warnings are shown only with the error of a failed export.
    stdio: ['ignore', 'ignore', 'pipe'],
    env: {
      ...process.env,
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      SIMULATED_SERVICES: 'allowed',
      ...settings,
    },
  });
  return folder;
}

/** If `EXPORTED_APP` names an existing export, that one is used, so that several scripts can share it. */
function exportApp({ project = root, platform = 'web' } = {}) {
  if (process.env.EXPORTED_APP && project === root) return path.resolve(process.env.EXPORTED_APP);
  return runExport(project, ['--platform', platform]);
}

/** The apps for phones with keys for all services, as code that Node can run and people can read. */
function exportPhones() {
  if (process.env.EXPORTED_PHONES) return path.resolve(process.env.EXPORTED_PHONES);
  const options = ['--platform', 'android', '--platform', 'ios', '--no-bytecode', '--no-minify'];
  return runExport(root, options, { SETTINGS_FILE: 'phones/services.env' });
}

module.exports = { exportApp, exportPhones };

// Asks Expo's tools which packages with a native half a project contains.
const { execFile } = require('node:child_process');
const { promisify } = require('node:util');

const run = promisify(execFile);

/** Returns the command's output. */
async function runExpo(folder, command, ...options) {
  const { stdout } = await run(process.execPath, [require.resolve(command), ...options], {
    cwd: folder,
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_GIT_STATUS: '1' },
    maxBuffer: 2 ** 26,
  });
  return stdout;
}

const askLinking = async (folder, platform, question) =>
  JSON.parse(
    await runExpo(folder, 'expo/bin/autolinking', question, '--platform', platform, '--json'),
  );

/**
 * The linked packages for React Native, by name.
 *
 * @returns {Promise<Record<string, { root: string; platforms: Record<string, object> }>>}
 */
async function findPackages(folder, platform) {
  const { dependencies } = await askLinking(folder, platform, 'react-native-config');
  return dependencies;
}

/**
 * The folders with the native source of Expo's modules.
 *
 * @returns {Promise<string[]>}
 */
async function findExpoFolders(folder, platform) {
  const { modules } = await askLinking(folder, platform, 'resolve');
  return modules.flatMap(({ projects, pods }) =>
    (projects ?? pods).map(({ sourceDir, podspecDir }) => sourceDir ?? podspecDir),
  );
}

module.exports = { findExpoFolders, findPackages, runExpo };

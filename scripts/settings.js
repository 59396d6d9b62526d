// The build settings. `.env.example` contains every key with the simulator's value, and `.env`
// overrides it.
const fs = require('node:fs');
const path = require('node:path');
const { parseEnv } = require('node:util');

const root = path.resolve(__dirname, '..');

const readKeys = file => (fs.existsSync(file) ? parseEnv(fs.readFileSync(file, 'utf8')) : {});

const readSamples = (folder = root) => readKeys(path.join(folder, '.env.example'));

/** Checks that must not depend on the developer's `.env` name another file in `SETTINGS_FILE`. */
function readSettings(folder = root) {
  const ownFile = process.env.SETTINGS_FILE ?? '.env';
  const known = readSamples(folder);
  const own = readKeys(path.resolve(folder, ownFile));
  const unknown = Object.keys(own).filter(key => !(key in known));
  if (unknown.length > 0) {
    throw new Error(
      `${ownFile} names settings that .env.example does not know: ${unknown.join(', ')}`,
    );
  }
  return { ...known, ...own };
}

/** These apply to a release as they stand in `.env.example`. */
const COMMON = ['APP_VERSION', 'ANDROID_VERSION_CODE', 'IOS_BUILD_NUMBER', 'ANALYTICS_ENVIRONMENT'];

/** Settings with which a released app would lead to the simulator, or to nobody. */
function findUnreleasable(settings) {
  const samples = readSamples();
  const isSample = key =>
    samples[key] !== '' && settings[key] === samples[key] && !COMMON.includes(key);
  // Nothing serves a released app, so an address needs its host.
  const isRelative = key => settings[key].startsWith('/') && !key.endsWith('_FILE');
  // Feature flags are only asked for once the phone's public address is known.
  const isMissing = key =>
    key === 'PUBLIC_ADDRESS_URL' && !settings[key] && settings.LAUNCHDARKLY_MOBILE_SDK_KEY !== '';
  return Object.keys(settings).filter(key => isSample(key) || isRelative(key) || isMissing(key));
}

module.exports = { findUnreleasable, readSettings };

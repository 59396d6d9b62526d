// The build settings. `.env.example` contains every key with the simulator's value, and `.env`
// overrides it.
const fs = require('node:fs');
const path = require('node:path');

const root = path.resolve(__dirname, '..');

function readKeys(file) {
  if (!fs.existsSync(file)) return {};
  const lines = fs.readFileSync(file, 'utf8').split(/\r?\n/);
  return Object.fromEntries(
    lines
      .filter(line => /^\s*[A-Za-z_]\w*\s*=/.test(line))
      .map(line => {
        const at = line.indexOf('=');
        const value = line.slice(at + 1).trim();
        return [line.slice(0, at).trim(), value.replace(/^(["'])(.*)\1$/, '$2')];
      }),
  );
}

/** Checks that must not depend on the developer's `.env` name another file in `SETTINGS_FILE`. */
function readSettings(folder = root) {
  const ownFile = process.env.SETTINGS_FILE ?? '.env';
  const known = readKeys(path.join(folder, '.env.example'));
  const own = readKeys(path.resolve(folder, ownFile));
  const unknown = Object.keys(own).filter(key => !(key in known));
  if (unknown.length > 0) {
    throw new Error(
      `${ownFile} names settings that .env.example does not know: ${unknown.join(', ')}`,
    );
  }
  return { ...known, ...own };
}

/** Settings whose address is on the server that the app came from. */
const findRelativeAddresses = settings =>
  Object.keys(settings).filter(key => settings[key].startsWith('/') && !key.endsWith('_FILE'));

module.exports = { findRelativeAddresses, readSettings };

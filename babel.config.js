/**
 * Hands the build settings to a plugin and keys Babel's cache on them, so changed settings
 * recompile the code.
 */
const { readSettings } = require('./scripts/settings');

module.exports = function babelConfig(api) {
  const settings = readSettings();
  api.cache.using(() => JSON.stringify(settings));
  return {
    presets: ['babel-preset-expo'],
    plugins: [['./scripts/babel-build-settings', { settings }]],
  };
};

/**
 * Bundles the bare page with Expo's defaults and inlined requires, which load a module only when
 * it is first used.
 */
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** Uses the app's packages, two folders up. */
config.watchFolders = [path.resolve(__dirname, '../../node_modules')];
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;

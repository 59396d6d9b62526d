const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');
const { findServices } = require('./scripts/services');
const { findRelativeAddresses, readSettings } = require('./scripts/settings');

/** Expo's own `fetch` hands out half an answer as a whole one when an Android phone loses its network. */
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const settings = readSettings();

/** Crash reports can be read only with the marks that their service puts into bundle and source map. */
const config = findServices(settings).crashReports
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname);

/** Transformed files hold the build settings, so another setting needs another cache. */
config.cacheVersion = createHash('sha256').update(JSON.stringify(settings)).digest('hex');

/** A finished app on a phone came from no server: it would fail at its first request. */
function refuseRelativeAddresses() {
  const relative = findRelativeAddresses(settings);
  if (relative.length === 0 || process.env.SIMULATED_SERVICES === 'allowed') return;
  throw new Error(
    `A release build for phones needs complete addresses for ${relative.join(', ')}. ` +
      'Set them in .env, or SIMULATED_SERVICES=allowed to only try the bundle.',
  );
}

config.transformer.getTransformOptions = async (_, { dev, platform }) => {
  if (!dev && platform !== 'web') refuseRelativeAddresses();
  // A screen's code runs when the screen is first opened, not at start.
  return { transform: { experimentalImportSupport: true, inlineRequires: true } };
};

const POOL_CLIENT = 'amazon-cognito-identity-js';

/** On phones the pool client wants a native module of its own, written for old systems. Its plain files do as well. */
config.resolver.resolveRequest = (context, name, platform) =>
  name === POOL_CLIENT || context.originModulePath.includes(`/node_modules/${POOL_CLIENT}/`)
    ? context.resolveRequest({ ...context, mainFields: ['browser', 'main'] }, name, 'web')
    : context.resolveRequest(context, name, platform);

/** The simulator answers on the development server's own address: one process, no cross-site rules. */
config.server.enhanceMiddleware = bundler => {
  // The simulator shares code with the app, which the bundler would fill in the settings for.
  globalThis.BUILD_SETTINGS = settings;
  const stopTranslating = require('tsx/cjs/api').register();
  const { simulate } = require('./simulator');
  stopTranslating();
  return (request, response, next) =>
    simulate(request, response, () => bundler(request, response, next));
};

module.exports = config;

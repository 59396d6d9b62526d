const { createHash } = require('node:crypto');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { findServices } = require('./scripts/services');
const { findUnreleasable, readSettings } = require('./scripts/settings');

/**
 * When an Android phone loses its network during a response, Expo's own `fetch` returns the half that
 * has arrived as if it were complete.
 */
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const settings = readSettings();

/** Adds the ids by which the service finds the source map of a crash report. */
const config = findServices(settings).crashReports
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname);

/** Transformed files contain the build settings, so they can't be reused after a change of those. */
config.cacheVersion = createHash('sha256').update(JSON.stringify(settings)).digest('hex');

function refuseSimulator() {
  const unreleasable = findUnreleasable(settings);
  if (unreleasable.length === 0 || process.env.SIMULATED_SERVICES === 'allowed') return;
  throw new Error(
    `A release build for phones needs the operator's own values for ${unreleasable.join(', ')}. ` +
      'Set them in .env, or SIMULATED_SERVICES=allowed to only try the bundle.',
  );
}

config.transformer.getTransformOptions = async (_, { dev, platform }) => {
  if (!dev && platform !== 'web') refuseSimulator();
  // A screen's code runs when the screen is first opened, not at start.
  return { transform: { experimentalImportSupport: true, inlineRequires: true } };
};

const POOL_CLIENT = 'amazon-cognito-identity-js';
const POOL_CLIENT_FOLDER = path.join('/node_modules', POOL_CLIENT, '/');

/**
 * For phones, the user pool's client has an outdated native module. Its files for browsers work just as
 * well.
 */
config.resolver.resolveRequest = (context, name, platform) =>
  name === POOL_CLIENT || context.originModulePath.includes(POOL_CLIENT_FOLDER)
    ? context.resolveRequest({ ...context, mainFields: ['browser', 'main'] }, name, 'web')
    : context.resolveRequest(context, name, platform);

/** Runs the simulator at the same address as the app, so browsers treat both as one site. */
config.server.enhanceMiddleware = bundler => {
  // The simulator uses some of the app's code, where only the bundler would insert the settings.
  globalThis.BUILD_SETTINGS = settings;
  const stopTranslating = require('tsx/cjs/api').register();
  const { simulate } = require('./simulator');
  stopTranslating();
  return (request, response, next) =>
    simulate(request, response, () => bundler(request, response, next));
};

module.exports = config;

const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');
const { readSettings } = require('./scripts/settings');

const config = getDefaultConfig(__dirname);

/** Transformed files hold the build settings, so another setting needs another cache. */
config.cacheVersion = createHash('sha256').update(JSON.stringify(readSettings())).digest('hex');

/** A screen's code runs when the screen is first opened, not at start. */
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

const POOL_CLIENT = 'amazon-cognito-identity-js';

/** On phones the pool client wants a native module of its own, written for old systems. Its plain files do as well. */
config.resolver.resolveRequest = (context, name, platform) =>
  name === POOL_CLIENT || context.originModulePath.includes(`/node_modules/${POOL_CLIENT}/`)
    ? context.resolveRequest({ ...context, mainFields: ['browser', 'main'] }, name, 'web')
    : context.resolveRequest(context, name, platform);

/** The simulator answers on the development server's own address: one process, no cross-site rules. */
config.server.enhanceMiddleware = bundler => {
  const stopTranslating = require('tsx/cjs/api').register();
  const { simulate } = require('./simulator');
  stopTranslating();
  return (request, response, next) =>
    simulate(request, response, () => bundler(request, response, next));
};

module.exports = config;

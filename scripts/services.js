/**
 * Decides which outside services this build uses. The native code of all others is left out, since
 * some of it can't be built without keys.
 */
const findServices = settings => ({
  crashReports: settings.SENTRY_DNS !== '',
  push: settings.AIRSHIP_APP_KEY !== '',
  // One file per system. The build fails if only one of them exists.
  firebase: settings.FIREBASE_ANDROID_FILE !== '' && settings.FIREBASE_IOS_FILE !== '',
  tagManagement: settings.TEALIUM_ENABLED !== '',
});

module.exports = { findServices };

/**
 * Which outside services this build talks to. The native half of the others is left out: some of it
 * refuses to build without its keys.
 */
const findServices = settings => ({
  crashReports: settings.SENTRY_DNS !== '',
  push: settings.AIRSHIP_APP_KEY !== '',
  // One file for each system; the plugin stops a build that has only one of them.
  firebase: settings.FIREBASE_ANDROID_FILE !== '' && settings.FIREBASE_IOS_FILE !== '',
  tagManagement: settings.TEALIUM_ENABLED !== '',
});

module.exports = { findServices };

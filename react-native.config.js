// Which packages with a native half stay out of the phones' projects.
const { findServices } = require('./scripts/services');
const { readSettings } = require('./scripts/settings');

const services = findServices(readSettings());

const isLinked = {
  '@react-native-firebase/analytics': services.firebase,
  '@react-native-firebase/app': services.firebase,
  '@react-native-firebase/perf': services.firebase,
  '@sentry/react-native': services.crashReports,
  '@ua/react-native-airship': services.push,
  'tealium-react-native': services.tagManagement,
  // Only its plain files are used.
  'amazon-cognito-identity-js': false,
};

module.exports = {
  dependencies: Object.fromEntries(
    Object.entries(isLinked)
      .filter(([, linked]) => !linked)
      .map(([name]) => [name, { platforms: { android: null, ios: null } }]),
  ),
};

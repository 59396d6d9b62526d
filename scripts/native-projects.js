// What the phone's own projects must be told beyond Expo's settings.
const { withAndroidManifest, withGradleProperties } = require('expo/config-plugins');

/** Addresses that the app asks about before it opens them; Android hides every app it isn't told of. */
const ASKED_SCHEMES = ['tel', 'mailto', 'market', 'geo'];

/** Hundreds of bookings with their barcodes pass the storage's 6 MB. */
const STORAGE_MB = '64';

function withQueries(config) {
  return withAndroidManifest(config, manifestConfig => {
    const { manifest } = manifestConfig.modResults;
    const intent = ASKED_SCHEMES.map(scheme => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    // One element holds them all: Android's build tools refuse a second.
    const [queries = {}] = manifest.queries ?? [];
    manifest.queries = [{ ...queries, intent: [...(queries.intent ?? []), ...intent] }];
    return manifestConfig;
  });
}

function withLargerStorage(config) {
  return withGradleProperties(config, gradleConfig => {
    gradleConfig.modResults.push({
      type: 'property',
      key: 'AsyncStorage_db_size_in_MB',
      value: STORAGE_MB,
    });
    return gradleConfig;
  });
}

module.exports = config => withLargerStorage(withQueries(config));

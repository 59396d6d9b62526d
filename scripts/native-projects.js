// Settings for the native projects that Expo has no option for.
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Address types that the app checks for. Android hides apps for all others. */
const ASKED_SCHEMES = ['tel', 'mailto', 'market', 'geo'];

function withQueries(config) {
  return withAndroidManifest(config, manifestConfig => {
    const { manifest } = manifestConfig.modResults;
    const intent = ASKED_SCHEMES.map(scheme => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    // Combined into one element, since Android's build tools reject a second one.
    const [queries = {}] = manifest.queries ?? [];
    manifest.queries = [{ ...queries, intent: [...(queries.intent ?? []), ...intent] }];
    return manifestConfig;
  });
}

/** After a change that the app doesn't handle itself, Android closes all that is open. */
const TEXT_CHANGES = ['fontScale', 'density', 'fontWeightAdjustment'];

function withTextChanges(config) {
  return withAndroidManifest(config, manifestConfig => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifestConfig.modResults);
    const handled = activity.$['android:configChanges'];
    activity.$['android:configChanges'] = [handled, ...TEXT_CHANGES].join('|');
    return manifestConfig;
  });
}

module.exports = config => withTextChanges(withQueries(config));

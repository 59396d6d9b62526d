// Settings for the native projects that Expo has no option for.
const { withAndroidManifest } = require('expo/config-plugins');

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

module.exports = withQueries;

// Settings for the native projects that Expo has no option for.
const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withGradleProperties,
} = require('expo/config-plugins');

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

/**
 * After a change that the app doesn't handle itself, Android closes all that is open. After `fontScale`
 * it has to, since React Native before 0.87 would cut off the texts.
 */
const TEXT_CHANGES = ['density', 'fontWeightAdjustment'];

function withTextChanges(config) {
  return withAndroidManifest(config, manifestConfig => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifestConfig.modResults);
    const handled = activity.$['android:configChanges'];
    activity.$['android:configChanges'] = [handled, ...TEXT_CHANGES].join('|');
    return manifestConfig;
  });
}

/** Android 16 ignores on large screens that an app is made for upright ones, unless it has this. */
const STAYS_UPRIGHT = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

/**
 * Expo's package is only used for the permission. Android hands each message to one service, and
 * this one would take them from the push service.
 */
const UNUSED_SERVICE = 'expo.modules.notifications.service.ExpoFirebaseMessagingService';

function withApplication(config) {
  return withAndroidManifest(config, manifestConfig => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifestConfig.modResults);
    application.property = [{ $: { 'android:name': STAYS_UPRIGHT, 'android:value': 'true' } }];
    application.service = [
      ...(application.service ?? []),
      { $: { 'android:name': UNUSED_SERVICE, 'tools:node': 'remove' } },
    ];
    return manifestConfig;
  });
}

/** What Android does to an app's pages by itself, and the first version that does. */
const UNWANTED_CHANGES = [
  // Darkens an app without dark colours. Gates can't read a white barcode.
  { name: 'android:forceDarkAllowed', targetApi: '29' },
  // Makes texts wider than React Native has measured them, so that their last word is missing.
  { name: 'android:useBoundsForWidth', targetApi: '35' },
];

function withTheme(config) {
  return withAndroidStyles(config, stylesConfig => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    for (const change of UNWANTED_CHANGES) {
      stylesConfig.modResults = AndroidConfig.Styles.assignStylesValue(stylesConfig.modResults, {
        ...change,
        add: true,
        value: 'false',
        parent,
      });
    }
    return stylesConfig;
  });
}

/** With Expo's 512 MB for classes, the build for the store runs out of memory. */
const BUILD_MEMORY = '-Xmx4096m -XX:MaxMetaspaceSize=2048m';

function withBuildMemory(config) {
  return withGradleProperties(config, propertiesConfig => {
    const memory = propertiesConfig.modResults.find(({ key }) => key === 'org.gradle.jvmargs');
    memory.value = BUILD_MEMORY;
    return propertiesConfig;
  });
}

module.exports = config =>
  [withQueries, withTextChanges, withApplication, withTheme, withBuildMemory].reduce(
    (changed, change) => change(changed),
    config,
  );

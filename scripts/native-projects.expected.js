/**
 * What the generated native projects must contain, and why. `scripts/check-native-projects.js`
 * compares them with this, once without keys and once with keys for all services.
 */
const LINKED = [
  '@preeternal/react-native-cookie-manager',
  '@react-native-async-storage/async-storage',
  '@react-native-community/datetimepicker',
  '@react-native-community/netinfo',
  '@react-native-picker/picker',
  'expo',
  'lottie-react-native',
  'react-native-gesture-handler',
  'react-native-keyboard-controller',
  'react-native-maps',
  'react-native-pager-view',
  'react-native-pdf-renderer',
  'react-native-reanimated',
  'react-native-safe-area-context',
  'react-native-screens',
  'react-native-svg',
  'react-native-wallet-manager',
  'react-native-webview',
  'react-native-worklets',
];

/**
 * Packages that belong only in a build with keys. `withKeys` adds them to LINKED for both
 * platforms, and `withoutKeys` names none of them, so moving a package between the two lists
 * changes what both builds must contain.
 */
const SERVICES = [
  '@react-native-firebase/analytics',
  '@react-native-firebase/app',
  '@react-native-firebase/perf',
  '@sentry/react-native',
  '@ua/react-native-airship',
  'tealium-react-native',
];

/**
 * Names without their prefix, which isn't the same for all: `AD_ID` comes from Google's Play
 * services. `withKeys` puts `WAKE_LOCK` behind them without sorting, so the result is alphabetical
 * only while no name here comes after it.
 */
const PERMISSIONS = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'AD_ID',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'RECEIVE_BOOT_COMPLETED',
  'VIBRATE',
];

/**
 * The reason for both lists of permissions, with keys and without. If a package brings a new
 * permission, extend the list only when the app uses it.
 */
const SHORT_LIST =
  'travellers read the list in the store; block what a package asks for and the app never uses';

/**
 * What holds for both builds. `is` is the expected value, split by platform where each has its
 * own, and `because` is the reason. Some values repeat those in `scripts/native-projects.js` and
 * have to change with them: `buildMemory`, `textChanges`, `unwantedChanges` (here without
 * `android:`), and `askedLinks`, which has `https` besides the four schemes there.
 * `translatedQuestions` is `languages` without English, so a new language belongs in both.
 */
const always = {
  backup: {
    is: { android: false, ios: false },
    because: 'a copy in the cloud would bring the bookings of one person to the phone of another',
  },
  questions: {
    is: [
      'Calendars',
      'CalendarsFullAccess',
      'Camera',
      'LocationWhenInUse',
      'Microphone',
      'Motion',
      'PhotoLibrary',
      'PhotoLibraryAdd',
      'UserTracking',
    ],
    because: 'an iPhone ends the app when it asks without a reason, and the store asks about each',
  },
  privacyManifest: {
    is: ['DiskSpace'],
    because: "the store refuses what the packages' own declarations leave out",
  },
  screensSetStatusBar: {
    is: true,
    because: 'the clock of iPhones with iOS 27 is black on our navy pages otherwise',
  },
  hasScenes: {
    is: true,
    because: 'an app built with Xcode 27 ends at its start otherwise',
  },
  languages: {
    is: ['de', 'en', 'fr', 'nl'],
    because: "an iPhone's own forms and sheets speak only languages that the app lists",
  },
  translatedQuestions: {
    is: ['de', 'fr', 'nl'],
    because: 'the reasons below the questions of an iPhone are in English otherwise',
  },
  ownLinks: {
    is: { android: ['corvanta'], ios: ['corvanta'] },
    because: 'messages open the app by them',
  },
  askedLinks: {
    is: ['geo', 'https', 'mailto', 'market', 'tel'],
    because: 'Android says that nobody opens an address whose kind the app has not named',
  },
  splashLogoFits: {
    is: true,
    because: 'Android cuts the first picture to a circle of 192 points',
  },
  textChanges: {
    is: ['density', 'fontWeightAdjustment'],
    because:
      'Android closes all open screens after any other change, as it has to after fontScale only',
  },
  staysUpright: {
    is: true,
    because: 'Android 16 turns the app on tablets and unfolded phones otherwise',
  },
  unwantedChanges: {
    is: ['forceDarkAllowed', 'useBoundsForWidth'],
    because: 'Android turns barcodes white on black, and texts lose their last word otherwise',
  },
  unusedServices: {
    is: ['ExpoFirebaseMessagingService'],
    because: 'it would take the messages that are for the push service',
  },
  buildMemory: {
    is: '-Xmx4096m -XX:MaxMetaspaceSize=2048m',
    because: "the build for Android's store runs out of memory with Expo's own values",
  },
  buildNumbers: {
    is: { android: '7', ios: '8' },
    because: 'a store refuses a build whose number it already has',
  },
  appearance: {
    is: { android: 'light', ios: 'Light' },
    because: "the app has no dark colours, and the system's dialogs would have",
  },
  newArchitecture: {
    is: true,
    because: "Android's half of the storage package is built for the old one without this",
  },
};

// `always` is spread first, so a key of the same name below it would replace the shared one. With
// LINKED's 19 packages and the 6 services, Android must have 20 without keys and 26 with them, and
// iOS 19 and 25, since `react-native-email-link` is expected on Android only. The lists are spread
// into new arrays before `sort()`, which would otherwise reorder LINKED itself. iOS without keys
// gets LINKED as it stands, so keep that list in alphabetical order. The last three entries exist
// only with keys, because they concern the services.
module.exports = {
  withoutKeys: {
    ...always,
    permissions: { is: PERMISSIONS, because: SHORT_LIST },
    packages: {
      is: { android: [...LINKED, 'react-native-email-link'].sort(), ios: LINKED },
      because: "some services don't build without their keys, and nobody else should carry them",
    },
  },
  withKeys: {
    ...always,
    permissions: { is: [...PERMISSIONS, 'WAKE_LOCK'], because: SHORT_LIST },
    packages: {
      is: {
        android: [...LINKED, ...SERVICES, 'react-native-email-link'].sort(),
        ios: [...LINKED, ...SERVICES].sort(),
      },
      because: 'a service with a key is called, and its native half must be there',
    },
    iosPods: {
      is: {
        frameworks: 'static',
        isFirebaseFromPods: true,
        extra: ['tealium-react-native-swift'],
      },
      because: 'Firebase refuses any other way, and linking finds one of the two pods for tags',
    },
    firebaseCountsScreens: {
      is: false,
      because: 'Firebase would count each screen of an iPhone a second time, without its name',
    },
    crashReportsReadable: {
      is: { android: true, ios: true },
      because: 'reports from a build without its map of the sources are numbers only',
    },
  },
};

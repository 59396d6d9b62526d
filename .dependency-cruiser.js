/** Each layer can only import from those before it. See docs/architecture.md. */
const layers = {
  ground: '^src/(config|assets|platform|localisation)/',
  navigation: '^src/core/(navigation/(?!registry)|store/(rootState|access|hooks)\\.ts$)',
  services: '^src/(data|stations|analytics|core/services)/',
  components: '^src/components/',
  screens: '^src/(screens|core/screens)/',
  top: '^src/core/(navigation/registry|store/(store\\.ts|persistence/)|start/)',
};

/** The areas of screens. Each can only import from those before it. */
const areas = [
  'loyalty',
  'bookings',
  'passengerInformation',
  'search',
  'account',
  'dashboard',
  'settings',
];

/** Screens that still use the older kit. Don't add any: new ones use `components/shared`. */
const screensWithOlderKit = [
  'account/(ForgottenPasswordScreen|RegisterScreen|VerifyEmailScreen|components|leaving)',
  'bookings/(ReceiptScreen|TicketsScreen|YourBookingsScreen)',
  'dashboard/(headers|liveStatus)',
  'loyalty/(JoinClubCorvantaInfoScreen|LoyaltyCardInfoScreen|LoyaltyCardScreen|ShareYourPointsScreen|cardTypes)',
  'search/StationSelectorScreen',
  'settings/(RebrandScreen|WhatsNewScreen)',
];

/**
 * Matches paths that end in .test.ts or .test.tsx, so Button.test.tsx is a test and testing.ts is
 * not. Most rules below put it in the pathNot of their from side, which frees tests to import
 * across layers. The last rule also uses it on the to side, where it keeps app code from importing
 * a test. The backslashes are doubled because the pattern is a string that only later becomes a
 * regular expression.
 */
const testFile = '\\.test\\.tsx?$';

/** Types are allowed, since they are gone at run time. */
const atRunTime = { dependencyTypesNot: ['type-only'] };

// A rule reports an import when the importing file matches from and the imported one matches to.
// Rules without atRunTime count type imports too, and tsPreCompilationDeps has to stay on for
// these to be seen at all. In the rule about opening screens by name, $1 and $2 repeat what from
// captured, so a file in bookings/TicketsScreen may import from its own folder but not from
// bookings/ReceiptScreen. The area rules follow the order of the list: loyalty may import none of
// the six after it, dashboard only not settings, and settings needs no rule.
module.exports = {
  forbidden: [
    {
      name: 'no-cycle',
      comment: 'Types count too. Move what two files share into one that imports neither.',
      severity: 'error',
      from: {},
      to: { circular: true },
    },
    {
      name: 'ground-imports-only-ground',
      comment:
        'config, assets, platform and localisation don’t even import types from other layers',
      severity: 'error',
      from: { path: layers.ground, pathNot: testFile },
      to: { path: '^src/', pathNot: layers.ground },
    },
    {
      name: 'navigation-stands-below-services',
      severity: 'error',
      from: { path: layers.navigation, pathNot: testFile },
      to: {
        path: [layers.services, layers.components, layers.screens, layers.top],
        ...atRunTime,
      },
    },
    {
      name: 'services-and-slices-know-no-components',
      severity: 'error',
      from: {
        path: '^src/(core/(?!screens|start)|data|stations|analytics)/.*\\.ts$',
        pathNot: [testFile, 'registry\\.ts$'],
      },
      to: { path: '^src/(components|screens|core/screens)/', ...atRunTime },
    },
    {
      name: 'new-screens-use-the-shared-components',
      severity: 'error',
      from: {
        path: '^src/screens/',
        pathNot: [testFile, `^src/screens/(${screensWithOlderKit.join('|')})/`],
      },
      to: { path: '^src/components/legacy/(?!ErrorBoundary/)' },
    },
    {
      name: 'components-know-no-screens',
      severity: 'error',
      from: { path: layers.components, pathNot: testFile },
      to: { path: layers.screens, ...atRunTime },
    },
    {
      name: 'screens-open-each-other-by-name',
      severity: 'error',
      from: { path: '^src/screens/([^/]+)/([^/]+Screen)/', pathNot: testFile },
      to: { path: '^src/screens/[^/]+/[^/]+Screen/', pathNot: '^src/screens/$1/$2/', ...atRunTime },
    },
    ...areas.slice(0, -1).map((area, at) => ({
      name: `${area}-imports-no-later-area`,
      severity: 'error',
      from: { path: `^src/screens/${area}/`, pathNot: testFile },
      to: { path: `^src/screens/(${areas.slice(at + 1).join('|')})/` },
    })),
    {
      name: 'only-platform-imports-native-packages',
      severity: 'error',
      from: { path: '^src/', pathNot: ['^src/(platform|config)/', testFile] },
      to: {
        path: 'node_modules/(expo-(?!linear-gradient|image|font)|@react-native-async-storage|@react-native-community|@sentry|@launchdarkly|@ua/|tealium|@react-native-firebase|react-native-webview|react-native-maps|react-native-wallet|react-native-email)',
      },
    },
    {
      name: 'only-the-start-knows-store-and-registry',
      severity: 'error',
      from: { path: '^src/', pathNot: ['^src/core/start/', '^src/core/store/', testFile] },
      to: { path: '^src/core/(store/store\\.ts|navigation/registry\\.ts)$', ...atRunTime },
    },
    {
      name: 'the-app-knows-no-simulator-nor-tests',
      severity: 'error',
      from: { path: '^src/', pathNot: testFile },
      to: { path: ['^(simulator|tests|e2e|bench|phones)/', testFile] },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '(\\.generated\\.ts$|\\.(png|ttf|jpg)$)' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.js'] },
  },
};

// Generates the native projects, once without keys and once with keys for every service, and
// compares them with `native-projects.expected.js`. Builds nothing.
const fs = require('node:fs');
const { tmpdir } = require('node:os');
const path = require('node:path');
const { isDeepStrictEqual } = require('node:util');

const sharp = require('sharp');

const { findExpoFolders, findPackages, runExpo } = require('./linking');
const expected = require('./native-projects.expected');

const root = path.resolve(__dirname, '..');

/** All files that the native projects are generated from. */
const SOURCES = [
  '.env.example',
  'app.config.ts',
  'package.json',
  'phones/samplekey',
  'react-native.config.js',
  'scripts',
  'src/assets',
];

/** Without the settings, both projects have 1. */
const BUILD_NUMBERS = 'ANDROID_VERSION_CODE=7\nIOS_BUILD_NUMBER=8\n';

const SAMPLE_KEYS = fs.readFileSync(path.join(root, 'phones/services.env'), 'utf8');

/**
 * Works on a copy, so the generated projects never land in the repository itself. Whatever the
 * generation reads has to be listed in `SOURCES`, apart from the packages, which are linked
 * instead of copied.
 */
async function writeProjects(folder, keys) {
  for (const source of SOURCES) {
    fs.cpSync(path.join(root, source), path.join(folder, source), { recursive: true });
  }
  fs.symlinkSync(path.join(root, 'node_modules'), path.join(folder, 'node_modules'));
  // `BUILD_NUMBERS` ends with a line break, so the first key starts on its own line.
  fs.writeFileSync(path.join(folder, '.env'), BUILD_NUMBERS + keys);
  await runExpo(folder, 'expo/bin/cli', 'prebuild', '--no-install');
}

/**
 * Returns the first group of each match, so "versionCode 7" with /versionCode (\d+)/g gives ["7"].
 * The pattern needs a group and the flag "g", without which `matchAll` throws. No match gives an
 * empty list.
 */
const findAll = (text, pattern) => Array.from(text.matchAll(pattern), ([, found]) => found);

/**
 * `isDeepStrictEqual` minds the order of lists and repeated entries. Removing duplicates and
 * sorting leaves only real differences, as long as the expected lists are sorted the same way: by
 * character code, capitals first.
 */
const sorted = values => [...new Set(values)].sort((one, other) => (one < other ? -1 : 1));

/**
 * Works in two steps, first the body of the array and then its texts, so that texts of other keys
 * stay out. The flag "s" lets the body span several lines. A missing key gives an empty list.
 */
const readList = (plist, key) => {
  const [list = ''] = findAll(plist, new RegExp(`<key>${key}</key>\\s*<array>(.*?)</array>`, 'gs'));
  return findAll(list, /<string>(.*?)<\/string>/g);
};

/**
 * Gives undefined if the key is missing or its value isn't a text on a single line.
 */
const readText = (plist, key) =>
  findAll(plist, new RegExp(`<key>${key}</key>\\s*<string>(.*?)</string>`, 'g'))[0];

/** Permissions requested by the app and its packages, without those that are blocked. */
async function findPermissions(folder, manifest, linked) {
  const sources = [
    ...(await findExpoFolders(folder, 'android')),
    ...Object.values(linked).map(({ platforms }) => platforms.android.sourceDir),
  ];
  // Packages without a manifest at this path add nothing, instead of failing the check.
  const manifests = sources
    .map(source => path.join(source, 'src/main/AndroidManifest.xml'))
    .filter(file => fs.existsSync(file))
    .map(file => fs.readFileSync(file, 'utf8'));
  // The lazy part before the group leaves only the last segment of a name:
  // "android.permission.CAMERA" becomes "CAMERA". The expected lists therefore hold short names.
  const permission = /<uses-permission(?:-sdk-23)?\s+android:name="[\w.]*?(\w+)"/g;
  // Blocks are read from the app's own manifest, but also remove what packages request. The
  // pattern expects `tools:node` right after the name, with one space between them.
  const blocked = findAll(manifest, /android:name="[\w.]*?(\w+)" tools:node="remove"/g);
  const all = [manifest, ...manifests].flatMap(text => findAll(text, permission));
  return sorted(all.filter(name => !blocked.includes(name)));
}

/**
 * A diameter in pixels. The logo that is measured comes from the mdpi folder, where one pixel is
 * one dp.
 */
const SPLASH_CIRCLE = 192;

async function doesSplashLogoFit(file) {
  // Trimming cuts off the even border, so only the visible drawing counts, not the size of the
  // image.
  const { info } = await sharp(file).trim().toBuffer({ resolveWithObject: true });
  // The corners must lie within the circle, so the diagonal counts: 120 by 140 pixels give about
  // 184 and fit, while 140 by 140 give about 198 and don't.
  return Math.hypot(info.width, info.height) <= SPLASH_CIRCLE;
}

/**
 * Gathers one value for each fact, mostly by searching the generated files as text. `check` looks
 * these up by name, so a renamed key here needs the same name in the expected facts.
 */
async function readProjects(folder) {
  const read = file => fs.readFileSync(path.join(folder, file), 'utf8');
  const resources = 'android/app/src/main/res';
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const plist = read('ios/Corvanta/Info.plist');
  const pods = JSON.parse(read('ios/Podfile.properties.json'));
  const storage = 'node_modules/@react-native-async-storage/async-storage/apple/storage';
  const linked = {
    android: await findPackages(folder, 'android'),
    ios: await findPackages(folder, 'ios'),
  };
  // Links the app asks about and links it owns use the same `<data>` element, so this block is
  // searched alone for the first and cut out for the second. Without such a block, the empty text
  // leaves the manifest unchanged.
  const [queries = ''] = findAll(manifest, /<queries>(.*?)<\/queries>/gs);
  const scheme = /<data android:scheme="(.*?)"/g;

  return {
    packages: {
      android: sorted(Object.keys(linked.android)),
      ios: sorted(Object.keys(linked.ios)),
    },
    permissions: await findPermissions(folder, manifest, linked.android),
    backup: {
      android: /android:allowBackup="true"/.test(manifest),
      // On iPhones no setting covers the whole app. Each folder is excluded by who creates it.
      ios: !read(`${storage}/StorageRegistry.swift`).includes('isExcludedFromBackupKey'),
    },
    privacyManifest: findAll(
      read('ios/Corvanta/PrivacyInfo.xcprivacy'),
      /<string>NSPrivacyAccessedAPICategory(\w+)</g,
    ),
    screensSetStatusBar: /UIViewControllerBasedStatusBarAppearance<\/key>\s*<true/.test(plist),
    hasScenes: plist.includes('<key>UIApplicationSceneManifest</key>'),
    questions: sorted(findAll(plist, /<key>NS(\w+)UsageDescription<\/key>/g)),
    languages: sorted(readList(plist, 'CFBundleLocalizations')),
    translatedQuestions: sorted(
      fs
        .readdirSync(path.join(folder, 'ios/Corvanta/Supporting'))
        .flatMap(name => findAll(name, /^(\w+)\.lproj$/g)),
    ),
    ownLinks: {
      android: sorted(findAll(manifest.replace(queries, ''), scheme)),
      // Expo adds the app's id, the only one with a dot.
      ios: sorted(readList(plist, 'CFBundleURLSchemes').filter(link => !link.includes('.'))),
    },
    askedLinks: sorted(findAll(queries, scheme)),
    splashLogoFits: await doesSplashLogoFit(
      path.join(folder, resources, 'drawable-mdpi/splashscreen_logo.png'),
    ),
    textChanges: sorted(findAll(manifest, /\|(density|font\w+)/g)),
    staysUpright: manifest.includes(
      '"android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"',
    ),
    unwantedChanges: findAll(
      read(`${resources}/values/styles.xml`),
      /name="android:(forceDarkAllowed|useBoundsForWidth)".*?>false</g,
    ),
    unusedServices: findAll(manifest, /<service android:name="[\w.]*?(\w+)" tools:node="remove"/g),
    buildMemory: findAll(read('android/gradle.properties'), /^org\.gradle\.jvmargs=(.*)$/gm)[0],
    buildNumbers: {
      android: findAll(read('android/app/build.gradle'), /versionCode (\d+)/g)[0],
      ios: readText(plist, 'CFBundleVersion'),
    },
    appearance: {
      android: findAll(
        read(`${resources}/values/strings.xml`),
        /name="expo_system_ui_user_interface_style".*?>(.*?)</g,
      )[0],
      ios: readText(plist, 'UIUserInterfaceStyle'),
    },
    newArchitecture: /^newArchEnabled=true$/m.test(read('android/gradle.properties')),
    iosPods: {
      frameworks: pods['ios.useFrameworks'],
      isFirebaseFromPods: read('ios/Podfile').includes('$RNFirebaseDisableSPM = true'),
      extra: JSON.parse(pods['apple.extraPods'] ?? '[]').map(({ name }) => name),
    },
    firebaseCountsScreens: !/AutomaticScreenReportingEnabled<\/key>\s*<false/.test(plist),
    crashReportsReadable: {
      android: read('android/app/build.gradle').includes('sentry.gradle'),
      ios: read('ios/Corvanta.xcodeproj/project.pbxproj').includes('sentry-xcode.sh'),
    },
  };
}

/**
 * Resolves to false if a fact differs, after printing all differences and not just the first.
 * Errors while generating or reading are passed on to the caller.
 */
async function check(name, keys) {
  const folder = fs.mkdtempSync(path.join(tmpdir(), 'native-projects-'));
  try {
    await writeProjects(folder, keys);
    const found = await readProjects(folder);
    // Goes through the expected facts, so one that is only in `found` is never compared, and an
    // expected one that wasn't found counts as undefined.
    const faults = Object.entries(expected[name]).filter(
      ([fact, { is }]) => !isDeepStrictEqual(found[fact], is),
    );
    for (const [fact, { is, because }] of faults) {
      console.error(`${name}, ${fact}: ${because}.`);
      console.error(`  expected ${JSON.stringify(is)}\n  found    ${JSON.stringify(found[fact])}`);
    }
    return faults.length === 0;
  } finally {
    // Runs after errors too. The link to `node_modules` is removed as a link, so the packages
    // behind it stay.
    fs.rmSync(folder, { recursive: true, force: true });
  }
}

async function checkAll() {
  // Both can run at once because each has its own temporary folder.
  const results = await Promise.all([check('withoutKeys', ''), check('withKeys', SAMPLE_KEYS)]);
  process.exitCode = results.every(Boolean) ? 0 : 1;
}

void checkAll();

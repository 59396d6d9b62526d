import type { ExpoConfig } from 'expo/config';

import permissionTexts from './scripts/permissionTexts';
import { findServices } from './scripts/services';
import { readSettings } from './scripts/settings';

const settings = readSettings();
const services = findServices(settings);
const mapsKey = settings.GOOGLE_MAPS_ANDROID_KEY;

const NAVY = '#00286A';

/**
 * Photos, camera and microphone are only used by web pages, for their pictures and forms. Nothing
 * uses movements, but the store wants a reason as soon as a package could.
 */
const getReasons = (texts: (typeof permissionTexts)['en']) => ({
  NSLocationWhenInUseUsageDescription: texts.location,
  NSUserTrackingUsageDescription: texts.tracking,
  NSCalendarsUsageDescription: texts.calendar,
  NSCalendarsFullAccessUsageDescription: texts.calendar,
  NSMotionUsageDescription: texts.movements,
  NSPhotoLibraryUsageDescription: texts.photos,
  NSPhotoLibraryAddUsageDescription: texts.savedPictures,
  NSCameraUsageDescription: texts.camera,
  NSMicrophoneUsageDescription: texts.microphone,
});

/** The system shows its own questions and forms only in languages that the app declares. */
const { en, ...translations } = permissionTexts;
const locales = Object.fromEntries(
  Object.entries(translations).map(([language, texts]) => [language, { ios: getReasons(texts) }]),
);

/** What the native projects need for a service, apart from linking its package. */
const servicePlugins: NonNullable<ExpoConfig['plugins']> = [];
if (services.crashReports) servicePlugins.push('@sentry/react-native');
if (services.firebase) {
  // Together with Expo's pods, these only build as static frameworks, and not as Swift packages.
  servicePlugins.push(
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/perf',
    ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
  );
}
if (services.tagManagement) {
  // Its Android libraries are in a separate repository, and linking only finds one of its two pods.
  servicePlugins.push([
    'expo-build-properties',
    {
      android: { extraMavenRepos: ['https://maven.tealiumiq.com/android/releases/'] },
      ios: {
        extraPods: [
          { name: 'tealium-react-native-swift', path: '../node_modules/tealium-react-native' },
        ],
      },
    },
  ]);
}

const config: ExpoConfig = {
  name: 'Corvanta',
  slug: 'corvanta',
  scheme: 'corvanta',
  version: settings.APP_VERSION,
  orientation: 'portrait',
  // The app has no dark colours, so the system's dialogs and fields stay light as well.
  userInterfaceStyle: 'light',
  icon: './src/assets/brand/appIcon.png',
  locales,
  ios: {
    bundleIdentifier: 'com.example.corvanta',
    buildNumber: settings.IOS_BUILD_NUMBER,
    supportsTablet: false,
    googleServicesFile: services.firebase ? settings.FIREBASE_IOS_FILE : undefined,
    infoPlist: {
      ...getReasons(en),
      // From iOS 27 on, the system ignores a colour of the clock that is set for the whole app.
      UIViewControllerBasedStatusBarAppearance: true,
      LSApplicationQueriesSchemes: ['tel', 'telprompt', 'mailto', 'itms-apps', 'maps'],
      // The app counts its screens itself, with their names.
      FirebaseAutomaticScreenReportingEnabled: false,
    },
    // Expo's package for files asks for the free space, and its ready-made form doesn't declare it.
    privacyManifests: {
      NSPrivacyAccessedAPITypes: [
        {
          NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryDiskSpace',
          NSPrivacyAccessedAPITypeReasons: ['E174.1'],
        },
      ],
    },
  },
  android: {
    package: 'com.example.corvanta',
    versionCode: Number(settings.ANDROID_VERSION_CODE),
    // Otherwise a backup could restore the previous owner's account and bookings on another phone.
    allowBackup: false,
    googleServicesFile: services.firebase ? settings.FIREBASE_ANDROID_FILE : undefined,
    config: mapsKey ? { googleMaps: { apiKey: mapsKey } } : undefined,
    adaptiveIcon: {
      foregroundImage: './src/assets/brand/appIconForeground.png',
      backgroundColor: NAVY,
    },
    // Packages ask for these, but the app only uses the calendar's own form and its own folders.
    blockedPermissions: [
      'android.permission.READ_CALENDAR',
      'android.permission.WRITE_CALENDAR',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/brand/favicon.png' },
  plugins: [
    './scripts/native-projects',
    // An app built with Xcode 27 ends at its start without this.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    [
      'expo-splash-screen',
      {
        image: './src/assets/brand/splash@3x.png',
        imageWidth: 218,
        backgroundColor: NAVY,
        // Android cuts off everything outside a circle of 192 points.
        android: { imageWidth: 180 },
      },
    ],
    ['expo-localization', { supportedLocales: { ios: Object.keys(permissionTexts) } }],
    [
      'expo-location',
      { locationAlwaysAndWhenInUsePermission: false, locationAlwaysPermission: false },
    ],
    'expo-tracking-transparency',
    ['expo-calendar', { remindersPermission: false }],
    ['expo-notifications', { icon: './src/assets/brand/notificationIcon.png', color: NAVY }],
    'react-native-email-link',
    ['expo-secure-store', { faceIDPermission: false }],
    ...servicePlugins,
  ],
};

export default config;

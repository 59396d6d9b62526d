import type { ExpoConfig } from 'expo/config';

import { readSettings } from './scripts/settings';

const {
  APP_VERSION,
  FIREBASE_ANDROID_FILE: androidFirebase,
  FIREBASE_IOS_FILE: iosFirebase,
  GOOGLE_MAPS_ANDROID_KEY: mapsKey,
} = readSettings();

const NAVY = '#00286A';

/** Firebase's plugin stops the build without its two service files. */
const hasFirebase = Boolean(androidFirebase && iosFirebase);

/** On iPhones its pods build only as static frameworks, and then not from Swift packages. */
const firebase: ExpoConfig['plugins'] = hasFirebase
  ? [
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
    ]
  : [];

const config: ExpoConfig = {
  name: 'Corvanta',
  slug: 'corvanta',
  scheme: 'corvanta',
  version: APP_VERSION,
  orientation: 'portrait',
  // The app has no dark colours, so the system's dialogs and fields stay light as well.
  userInterfaceStyle: 'light',
  icon: './src/assets/brand/appIcon.png',
  ios: {
    bundleIdentifier: 'com.example.corvanta',
    supportsTablet: false,
    googleServicesFile: iosFirebase || undefined,
    infoPlist: {
      LSApplicationQueriesSchemes: ['tel', 'telprompt', 'mailto', 'itms-apps', 'maps'],
    },
  },
  android: {
    package: 'com.example.corvanta',
    // A copy in the cloud would bring the former owner's customer and bookings to another phone.
    allowBackup: false,
    googleServicesFile: androidFirebase || undefined,
    config: mapsKey ? { googleMaps: { apiKey: mapsKey } } : undefined,
    adaptiveIcon: {
      foregroundImage: './src/assets/brand/appIconForeground.png',
      backgroundColor: NAVY,
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/brand/favicon.png' },
  plugins: [
    './scripts/native-projects',
    [
      'expo-splash-screen',
      { image: './src/assets/brand/splash@3x.png', imageWidth: 218, backgroundColor: NAVY },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Your location shows you the stations that are nearest.',
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'This helps us to show you offers that suit your journeys.' },
    ],
    [
      'expo-calendar',
      {
        calendarPermission: 'This lets you add your journeys to your calendar.',
        remindersPermission: false,
      },
    ],
    'expo-notifications',
    'react-native-email-link',
    ['expo-secure-store', { faceIDPermission: false }],
    ...firebase,
  ],
};

export default config;

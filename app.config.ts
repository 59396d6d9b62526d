import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Corvanta',
  slug: 'corvanta',
  scheme: 'corvanta',
  version: '10.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  ios: { bundleIdentifier: 'com.example.corvanta', supportsTablet: false },
  android: { package: 'com.example.corvanta' },
  web: { bundler: 'metro', output: 'single' },
  plugins: [],
};

export default config;

import type { Linked, Platform } from './linked';

type Functions = Record<string, unknown>;

const SIZE = { width: 411, height: 891, scale: 2.6, fontScale: 1 };

const android = {
  PlatformConstants: {
    reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    Version: 34,
    Release: '14',
    Model: 'Phone',
    uiMode: 'normal',
  },
  DeviceInfo: { Dimensions: { windowPhysicalPixels: SIZE, screenPhysicalPixels: SIZE } },
  StatusBarManager: { HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 },
};

const ios = {
  PlatformConstants: {
    reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    osVersion: '18.2',
    systemName: 'iOS',
    interfaceIdiom: 'phone',
  },
  DeviceInfo: { Dimensions: { window: SIZE, screen: SIZE } },
  StatusBarManager: { HEIGHT: 47 },
  SettingsManager: { settings: {} },
};

/** What modules say about the phone, by module. */
const getConstants = (platform: Platform, server = 'file://'): Record<string, object> => ({
  ...{ android, ios }[platform],
  // The address that the app was loaded from also tells it where the simulated services are.
  SourceCode: { scriptURL: `${server}/main.bundle` },
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true },
  AppState: { initialAppState: 'active' },
  BlobModule: { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' },
  RNCSafeAreaContext: {
    initialWindowMetrics: {
      insets: { top: 24, left: 0, right: 0, bottom: 24 },
      frame: { x: 0, y: 0, width: SIZE.width, height: SIZE.height },
    },
  },
  // Otherwise read from the service's file. Every call fails without an app.
  NativeRNFBTurboApp: {
    NATIVE_FIREBASE_APPS: [
      { appConfig: { name: '[DEFAULT]' }, options: { appId: '1', projectId: '1', apiKey: '1' } },
    ],
    FIREBASE_RAW_JSON: '{}',
  },
});

/** Whether this function returns a promise, according to the declaration of its module. */
const isPromised = (declaration: string, name: string): boolean =>
  new RegExp(`\\b${name}\\??:?\\s*\\([^]*?\\)\\s*(?:=>|:)\\s*(\\w+)`).exec(declaration)?.[1] ===
  'Promise';

/**
 * The native modules of React Native and its packages, or null for those that the app doesn't
 * contain. `known` are the functions that matter. All others do nothing, as on a phone where nothing
 * happens.
 */
export function createNativeModules(
  { reactNative }: Linked,
  platform: Platform,
  server: string | undefined,
  known: Record<string, Functions>,
) {
  const constants = getConstants(platform, server);
  const created = new Map<string, Functions>();

  const create = (name: string): Functions => {
    const declaration = reactNative.get(name) ?? '';
    const functions: Functions = { getConstants: () => constants[name] ?? {}, ...known[name] };
    return new Proxy(functions, {
      get(_, member) {
        if (member in functions || typeof member === 'symbol' || member === 'then')
          return Reflect.get(functions, member);
        const answer = isPromised(declaration, member) ? Promise.resolve(null) : undefined;
        return (functions[member] = () => answer);
      },
    });
  };

  return (name: string): Functions | null => {
    // React Native's own modules in C++ have no source in Kotlin or Swift.
    if (!reactNative.has(name) && !(name.endsWith('Cxx') && name in known)) return null;
    const module = created.get(name) ?? create(name);
    created.set(name, module);
    return module;
  };
}

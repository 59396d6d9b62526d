import { randomUUID } from 'node:crypto';
import type { Script } from 'node:vm';
import { version as reanimatedVersion } from 'react-native-reanimated/package.json';
import { version as workletsVersion } from 'react-native-worklets/package.json';

import type { ScreenName } from '@/core/navigation/names';
import type * as NavigatorModule from '@/core/navigation/navigator';

import { createExpo } from './expoModules';
import type { Linked, Platform } from './linked';
import { createNativeModules } from './nativeModules';
import { createNetwork } from './network';
import { createRuntime, toText } from './runtime';
import type { Run } from './runtime';
import { createStorage } from './storage';
import type { Disk } from './storage';
import { createViews } from './views';

/** Far more than anything takes, also on a busy machine. */
const LONGEST_WAIT_MS = 90_000;

/** In lines. The rest is the navigator around the screen. */
const LONGEST_STACK = 16;

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

type Navigator = typeof NavigatorModule;

export interface App {
  platform: Platform;
  script: Script;
  linked: Linked;
}

type CrashReport = {
  exception?: { values: { value: string; stacktrace?: { frames: { function: string }[] } }[] };
};

/** The errors in a message to the service for crash reports: several lines of JSON. */
const readCrashReports = (encoded: string): string[] =>
  Buffer.from(encoded, 'base64')
    .toString()
    .split('\n')
    .filter(line => line.startsWith('{"exception"'))
    .flatMap(line => (JSON.parse(line) as CrashReport).exception?.values ?? [])
    .map(({ value, stacktrace }) => {
      const frames = stacktrace?.frames.toReversed() ?? [];
      return [value, ...frames.map(frame => `    at ${frame.function}`)].join('\n');
    });

/** Animations need native halves of the same version, which only hand out numbers here. */
function createAnimations(world: Record<string, unknown>) {
  let numbers = 0;
  const createHalf = (name: string, version: string) => ({
    installTurboModule: () => {
      world[`__${name}ModuleProxy`] = new Proxy({}, { get: () => () => ({ id: (numbers += 1) }) });
      world[`_${name.toUpperCase()}_VERSION_CPP`] = version;
      return true;
    },
  });
  return {
    WorkletsModule: createHalf('worklets', workletsVersion),
    ReanimatedModule: createHalf('reanimated', reanimatedVersion),
  };
}

/**
 * Starts the app as a phone does, with what an earlier start has left on the disk. Without a server
 * the phone is offline.
 */
export async function startPhone(
  { platform, script, linked }: App,
  savedDisk: Disk,
  server?: string,
) {
  const disk = structuredClone(savedDisk);
  const errors: string[] = [];
  const views = createViews();
  let hasLeft = false;

  const report = (error: unknown) => {
    errors.push(toText(error).split('\n').slice(0, LONGEST_STACK).join('\n'));
  };
  const refuse = () => report('The status bar of an iPhone belongs to its screens');
  process.on('unhandledRejection', report);
  const runtime = createRuntime<Navigator>(report);
  const { world, guard } = runtime;
  const emit = guard((event, content) =>
    (world.__rctDeviceEventEmitter as Record<string, Run>).emit?.(event, content),
  );

  const network = createNetwork({
    platform,
    server,
    world: randomUUID(),
    emit,
    reportError: report,
  });
  const getModule = createNativeModules(linked, platform, server, {
    ...network.modules,
    ...createAnimations(world),
    RNAsyncStorage: createStorage(disk),
    ExceptionsManager: {
      reportException: (error: { message: string; stack: { methodName: string }[] }) => {
        const lines = error.stack.slice(0, 10).map(({ methodName }) => `    at ${methodName}`);
        report([error.message, ...lines].join('\n'));
      },
    },
    RNSentry: {
      captureEnvelope: async (encoded: string) => {
        if (server) readCrashReports(encoded).forEach(report);
        return true;
      },
    },
    TealiumWrapper: {
      initialize: (_settings: object, answer: (hasStarted: boolean) => void) => answer(true),
      getVisitorId: (answer: (id: string) => void) => answer('visitor'),
    },
    // An iPhone asks each screen how the status bar looks, and refuses to be told.
    StatusBarManager: platform === 'ios' ? { setStyle: refuse, setHidden: refuse } : {},
    DeviceEventManager: { invokeDefaultBackPressHandler: () => void (hasLeft = true) },
    Appearance: { getColorScheme: () => 'light' },
    AccessibilityInfo: {
      isReduceMotionEnabled: (answer: (isOn: boolean) => void) => answer(false),
      isTouchExplorationEnabled: (answer: (isOn: boolean) => void) => answer(false),
    },
    NativeMicrotasksCxx: { queueMicrotask: (run: Run) => queueMicrotask(guard(run)) },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run: Run) =>
        setTimeout(guard(run), 1, { didTimeout: false, timeRemaining: () => 10 }),
    },
    NativeDOMCxx: {},
    NativeReactNativeFeatureFlagsCxx: {},
  });

  Object.assign(world, {
    nativeFabricUIManager: views.renderer,
    __turboModuleProxy: getModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => getModule(String(name)) ?? undefined }),
    expo: createExpo(linked, disk),
  });
  runtime.start(script);

  /** Waits until there is something, and returns it. */
  async function until<Found>(what: string, find: () => Found): Promise<NonNullable<Found>> {
    const end = Date.now() + LONGEST_WAIT_MS;
    for (;;) {
      const found = find();
      if (found) return found;
      if (Date.now() > end) {
        const seen = views.getTexts().join(' | ').slice(-600);
        throw new Error([`${what} didn't come. On the screen: ${seen}`, ...errors].join('\n\n'));
      }
      await wait(20);
    }
  }

  // Screens that a traveller would reach only after many steps are opened by name.
  const navigator = await until('The navigator', () => runtime.findModule('pushOnTop'));
  let lastShown = '';
  navigator.listenTo('didAppear', ({ componentName }) => {
    lastShown = componentName;
  });

  const act = async (name: string, action: string, event: object) => {
    const run = await until(name, () => views.find(name, action));
    guard(run as Run)(event);
  };

  return {
    until,
    press: (name: string) => act(name, 'onClick', {}),
    type: (name: string, text: string) =>
      act(name, 'onChange', { nativeEvent: { text, eventCount: 1 } }),
    see: (text: string) => until(text, () => views.getTexts().includes(text)),
    /** Waits until the screen has loaded. */
    openScreen: async (name: ScreenName, passProps: Record<string, unknown>) => {
      void navigator.pushOnTop(navigator.toUncheckedScreen({ name, passProps }));
      await until(name, () => lastShown === name && views.isTopFilled() && network.isIdle());
    },
    /** Closes all screens above this tab's first one. */
    returnTo: async (tab: ScreenName) => {
      void navigator.popToRoot(tab);
      await until(tab, () => lastShown === tab);
    },
    getLastShown: () => lastShown,
    pressBack: () => emit('hardwareBackPress'),
    hasLeft: () => hasLeft,
    /** Fails if there was an exception or an error report. */
    check: (step: string) => {
      if (errors.length > 0) throw new Error(`${step}:\n${errors.splice(0).join('\n\n')}`);
    },
    getSavedTexts: () => Object.values(disk.databases).flatMap(entries => Object.values(entries)),
    /** Ends the app at once, and returns what stays on the phone. */
    end: (): Disk => {
      runtime.stop();
      process.off('unhandledRejection', report);
      return structuredClone(disk);
    },
  };
}

export type Phone = Awaited<ReturnType<typeof startPhone>>;

import { createContext } from 'node:vm';
import type { Script } from 'node:vm';

export type Run = (...given: unknown[]) => unknown;

type Callable = () => Record<string, Run>;

export const toText = (error: unknown): string =>
  (error as Error | undefined)?.stack ?? (error as Error | undefined)?.message ?? String(error);

/** Animations copy values to a second, native runtime, which doesn't exist here. */
const isExpected = (error: unknown) => toText(error).includes('[Worklets] Cannot copy');

/** Otherwise the app's time limits for its services could run out on a busy machine. */
const allowForLoad = (milliseconds: number) =>
  milliseconds < 5000 ? milliseconds : milliseconds * 10;

/**
 * What Hermes and React Native's native half offer to a bundle as global values. `Exports` is what
 * the app's modules may export.
 */
export function createRuntime<Exports extends object>(report: (error: unknown) => void) {
  let isOn = true;

  /** The same function, but its errors are reported, and it does nothing once the app has ended. */
  const guard =
    (run: Run): Run =>
    (...given) => {
      if (!isOn) return;
      try {
        run(...given);
      } catch (error) {
        if (!isExpected(error)) report(error);
      }
    };

  /** Timers of the app don't keep the process running, which ends with the test. */
  const time =
    (start: (run: Run, milliseconds?: number, ...given: unknown[]) => NodeJS.Timeout) =>
    (run: Run, milliseconds = 0, ...given: unknown[]) =>
      start(guard(run), allowForLoad(milliseconds), ...given).unref();

  const callable: Record<string, Callable> = {};
  const world: Record<string, unknown> = createContext({
    setTimeout: time(setTimeout),
    setInterval: time(setInterval),
    setImmediate: (run: Run, ...given: unknown[]) => setImmediate(guard(run), ...given),
    queueMicrotask: (run: Run) => queueMicrotask(guard(run)),
    requestAnimationFrame: (run: Run) => setTimeout(guard(run), 16, performance.now()),
    cancelAnimationFrame: clearTimeout,
    clearTimeout,
    clearInterval,
    clearImmediate,
    performance: { now: () => performance.now() },
    nativePerformanceNow: () => performance.now(),
    TextEncoder,
    TextDecoder,
    process: { env: { NODE_ENV: 'production' } },
    console: {
      log: () => {},
      info: () => {},
      debug: () => {},
      warn: () => {},
      error: (...said: unknown[]) => report(said.map(toText).join(' ')),
    },
    nativeLoggingHook: () => {},
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker: () => {},
      getRuntimeProperties: () => ({}),
    },
    // With a global "jest", animations run in this runtime and not in one of their own.
    jest: {},
    _getAnimationTimestamp: () => performance.now(),
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$hasHandledFatalException: () => false,
    RN$notifyOfFatalException: () => {},
    RN$isRuntimeReady: () => true,
    RN$LegacyInterop_UIManager_getConstants: () => ({ ViewManagerNames: [] }),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ Commands: {} }),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    RN$registerCallableModule: (name: string, create: Callable) => void (callable[name] = create),
  });
  Object.assign(world, { global: world, window: world, self: world });

  // The bundle defines each module with `__d`. Watching it gives access to what the app exports.
  const modules: { exports: Exports }[] = [];
  let define: Run;
  Object.defineProperty(world, '__d', {
    get: () => define,
    set: (original: Run) => {
      define = (factory, ...rest) => {
        const watched = (...given: unknown[]) => {
          modules.push(given[4] as { exports: Exports });
          return (factory as Run)(...given);
        };
        return original(watched, ...rest);
      };
    },
  });

  return {
    world,
    guard,
    start: guard(script => {
      (script as Script).runInContext(world);
      const app = { rootTag: 1, initialProps: {}, fabric: true };
      callable.AppRegistry?.().runApplication?.('main', app, 0);
    }),
    stop: () => {
      isOn = false;
    },
    /** The module that exports this name, once it has run. */
    findModule: (name: keyof Exports) =>
      modules.find(({ exports }) => exports && Object.hasOwn(exports, name))?.exports,
  };
}

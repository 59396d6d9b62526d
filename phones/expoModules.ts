/*
 * Imitates the native side of Expo for an app that runs in Node. A module is created when it is
 * first asked for, provided that its name is among the linked ones. It begins with the prepared
 * answers of createKnown, and its proxy adds other members as they are read. The keystore works on
 * the caller's disk object, which ties it to that phone.
 */
import { randomUUID, webcrypto } from 'node:crypto';

import type { Linked } from './linked';
import { createKeystore } from './storage';
import type { Disk } from './storage';

class EventEmitter {
  addListener() {
    // Subscribers expect something to unsubscribe with, even though emit reaches nobody.
    return { remove() {} };
  }
  removeListener() {}
  removeAllListeners() {}
  emit() {}
  listenerCount() {
    return 0;
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

/** Nothing is ever written, so the menus are missing. */
class File extends SharedObject {
  exists = false;
  uri: string;
  constructor(...parts: string[]) {
    super();
    this.uri = parts.join('/');
  }
  validatePath() {}
  create() {}
  delete() {}
}

/** Refused in the phone's settings. */
const refused = async () => ({ status: 'denied', granted: false, canAskAgain: false });

const createKnown = (disk: Disk): Record<string, object> => ({
  ExpoSecureStore: createKeystore(disk),
  ExpoLocalization: {
    getLocales: () => [{ languageTag: 'en-GB', languageCode: 'en', regionCode: 'GB' }],
    getCalendars: () => [{}],
  },
  ExponentConstants: { manifest: '{}' },
  ExpoApplication: { nativeApplicationVersion: '10.0.0' },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExpoAsset: { downloadAsync: async (address: string) => address },
  ExpoCrypto: {
    getRandomValues: (list: Uint8Array) => webcrypto.getRandomValues(list),
    randomUUID,
  },
  ExpoLocation: { getForegroundPermissionsAsync: refused },
  ExpoNotificationPermissionsModule: { getPermissionsAsync: refused },
  ExpoTrackingTransparency: {
    getPermissionsAsync: async () => ({ status: 'granted', granted: true }),
  },
  FileSystem: {
    documentDirectory: 'file:///documents/',
    cacheDirectory: 'file:///cache/',
    FileSystemFile: File,
    FileSystemDirectory: File,
  },
});

/** The global `expo`, with the modules that the app contains. What isn't known does nothing. */
export function createExpo({ expo: linked }: Linked, disk: Disk) {
  // Made once per phone, so its modules share one disk.
  const known = createKnown(disk);
  const created: Record<string, object> = {};

  const create = (name: string) =>
    new Proxy(Object.assign(new NativeModule(), known[name]) as Record<string, unknown>, {
      get(module, member) {
        // A module must not seem to have a `then`: with an invented one, `await` would take it for
        // a promise and wait forever.
        if (member in module || typeof member === 'symbol' || member === 'then')
          return Reflect.get(module, member);
        // A capital first letter is taken for a class, because an arrow function can't be extended
        // or called with `new`. Storing it gives later reads the same class.
        if (/^[A-Z]/.test(member)) return (module[member] = class extends SharedObject {});
        // An invented `loadAsync` returns a promise of null, an invented `load` returns undefined.
        const answer = member.endsWith('Async') ? Promise.resolve(null) : undefined;
        return (module[member] = () => answer);
      },
    });

  return {
    modules: new Proxy(created, {
      // Names that aren't linked give undefined, even if createKnown has answers for them. The
      // others keep one instance each, together with the members added to it.
      get: (_, name) =>
        typeof name === 'string' && linked.has(name) ? (created[name] ??= create(name)) : undefined,
    }),
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    uuidv4: randomUUID,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    installOnUIRuntime() {},
  };
}

import { TurboModuleRegistry } from 'react-native';
import type { TurboModule } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL?: string | null };
}

/** Where a development build loaded its code from; a release build carries its code and has no server. */
function findAppServer(): string {
  const script = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? '';
  return /^https?:\/\/[^/]+/.exec(script)?.[0] ?? '';
}

const appServer = findAppServer();

/** An address that begins with "/" belongs to the server that the app came from. */
export const atAppServer = (address = ''): string =>
  address.startsWith('/') ? appServer + address : address;

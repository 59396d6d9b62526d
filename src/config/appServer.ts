import { TurboModuleRegistry } from 'react-native';
import type { TurboModule } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL?: string | null };
}

/** The server that a development build was loaded from. Release builds have none. */
function findAppServer(): string {
  const script = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL ?? '';
  return /^https?:\/\/[^/]+/.exec(script)?.[0] ?? '';
}

const appServer = findAppServer();

/** Resolves addresses that start with "/" against the app's server. */
export const atAppServer = (address = ''): string =>
  address.startsWith('/') ? appServer + address : address;

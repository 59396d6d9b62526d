import { PLATFORM_NAME, PLATFORM_VERSION } from '@/config/device';
import { getState } from '@/core/store/access';
import { device } from '@/platform/device';

/** The installation's id. Empty before the first start has created one. */
export const getCorvantaCid = (): string => getState().app.cid;

/** Major, minor and patch. Versions in other formats are returned unchanged. */
export async function getShortAppVersion(): Promise<string> {
  const version = await device.getAppVersion();
  return /^\d+\.\d+\.\d+/.exec(version)?.[0] ?? version;
}

/** The app's name in the user agent. The version may be missing. */
export async function getUserAgent(): Promise<string> {
  const app = await getShortAppVersion().then(
    version => `corvantaApp/${version}`,
    () => 'corvantaApp',
  );
  return `${app} ${PLATFORM_NAME}/${PLATFORM_VERSION}`;
}

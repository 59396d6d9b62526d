import { PLATFORM_NAME, PLATFORM_VERSION } from '@/config/device';
import { getState } from '@/core/store/access';
import { device } from '@/platform/device';

/** The installation's id; empty before the first start has made one. */
export const getCorvantaCid = (): string => getState().app.cid;

/** Major, minor and patch; a version in another form comes back as it is. */
export async function getShortAppVersion(): Promise<string> {
  const version = await device.getAppVersion();
  return /^\d+\.\d+\.\d+/.exec(version)?.[0] ?? version;
}

/** How the app names itself to every service. A phone that can't tell the version still has a name. */
export async function getUserAgent(): Promise<string> {
  const app = await getShortAppVersion().then(
    version => `corvantaApp/${version}`,
    () => 'corvantaApp',
  );
  return `${app} ${PLATFORM_NAME}/${PLATFORM_VERSION}`;
}

import { getState, untilRead } from '@/core/store/access';

/**
 * Secrets are stored under the installation's id, so that a new installation doesn't find old ones.
 * While the stored id can't be read, the app uses another one, under which nothing would be found
 * again.
 */
export async function getKeystoreService(): Promise<string> {
  await untilRead('app');
  return getState().app.cid;
}

import { dispatch, getState } from '@/core/store/access';
import type { AppDispatch } from '@/core/store/access';
import { analytics } from '@/platform/analytics';
import { device } from '@/platform/device';

import { storeAppVersion, storeCid, storeSessionId } from './actions';

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_';

const fiveCharacters = () =>
  Array.from({ length: 5 }, () =>
    ALPHABET.charAt(Math.floor(Math.random() * ALPHABET.length)),
  ).join('');

export const generate = (prefix: string) => `${prefix}-${fiveCharacters()}-${fiveCharacters()}`;

export function generateCid(storeDispatch: AppDispatch): void {
  storeDispatch(storeCid(generate('MOB')));
}

/** Web pages tie their visits to this session; without consent it names nobody. */
export async function setAppInstanceIdAndSessionionId(): Promise<void> {
  try {
    const instanceId = getState().app.analyticsFlag ? await analytics.getAppInstanceId() : null;
    dispatch(storeSessionId(`${instanceId}-${Date.now()}`));
  } catch {
    // The session of the previous start stays in use.
  }
}

export async function setAppVersion(storeDispatch: AppDispatch): Promise<void> {
  try {
    storeDispatch(storeAppVersion(await device.getAppVersion()));
  } catch (error) {
    console.warn('The app version is unknown', error);
  }
}

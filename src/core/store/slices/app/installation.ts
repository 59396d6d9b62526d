/*
 * Creates the installation id and the analytics session, asks the device for the app version, and
 * stores each in the `app` record. A failure never reaches the caller of the two asynchronous
 * functions; the stored value then stays.
 */
import { dispatch, getState } from '@/core/store/access';
import type { AppDispatch } from '@/core/store/access';
import { analytics } from '@/platform/analytics';
import { device } from '@/platform/device';

import { storeAppVersion, storeCid, storeSessionId } from './actions';

/**
 * Has 26 + 26 + 10 + 1 = 63 characters, so the random index runs from 0 to 62.
 */
const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_';

const fiveCharacters = () =>
  Array.from({ length: 5 }, () =>
    ALPHABET.charAt(Math.floor(Math.random() * ALPHABET.length)),
  ).join('');

export const generate = (prefix: string) => `${prefix}-${fiveCharacters()}-${fiveCharacters()}`;

export function generateCid(storeDispatch: AppDispatch): void {
  storeDispatch(storeCid(generate('MOB')));
}

/** Links the visits of web pages to the app's session. Without consent it identifies nobody. */
export async function setAppInstanceIdAndSessionionId(): Promise<void> {
  try {
    const hadConsent = getState().app.analyticsFlag;
    const instanceId = hadConsent ? await analytics.getAppInstanceId() : null;
    // The consent may have changed during the wait. That change starts a session of its own, which
    // a late id must not replace.
    if (getState().app.analyticsFlag !== hadConsent) return;
    dispatch(storeSessionId(`${instanceId ?? 'null'}-${Date.now()}`));
  } catch {
    // Keeps using the session of the previous start.
  }
}

export async function setAppVersion(storeDispatch: AppDispatch): Promise<void> {
  try {
    storeDispatch(storeAppVersion(await device.getAppVersion()));
  } catch (error) {
    console.warn('The app version is unknown', error);
  }
}

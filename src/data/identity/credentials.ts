import { getErrorMessage, userEnabledLogError } from '@/core/services/logError';
import { keystore } from '@/platform/keystore';

import { getKeystoreService } from './keystoreService';
import { sessionEpoch } from './sessionEpoch';

export type UserCredentials = { email: string; password: string };

const KEY = 'userCredentials';

/** Errors are ignored, since a parser's message could quote the password. */
function readCredentials(text: string | null): UserCredentials | null {
  try {
    return text === null ? null : (JSON.parse(text) as UserCredentials | null);
  } catch {
    return null;
  }
}

export async function setUserCredentials(credentials: UserCredentials): Promise<void> {
  try {
    await keystore.setItem(KEY, JSON.stringify(credentials), await getKeystoreService());
  } catch (error) {
    userEnabledLogError(`Could not save key to keyStore with: ${getErrorMessage(error)}`);
  }
}

export async function getUserCredentials(): Promise<UserCredentials | null> {
  try {
    return readCredentials(await keystore.getItem(KEY, await getKeystoreService()));
  } catch (error) {
    userEnabledLogError(`Could not parse key from keyStore with: ${getErrorMessage(error)}`);
    return null;
  }
}

export async function deleteUserCredentials(): Promise<void> {
  try {
    await keystore.removeItem(KEY, await getKeystoreService());
  } catch (error) {
    userEnabledLogError(`Could not delete key from keyStore with: ${getErrorMessage(error)}`);
  }
}

/** Tried again and again, a refused password would lock the account, for the new one too. */
export async function forgetRefused({ password }: UserCredentials): Promise<void> {
  // The customer may have changed it here meanwhile.
  if ((await getUserCredentials())?.password === password) await deleteUserCredentials();
}

/** Called after a change of address or password, so that the next silent sign-in uses it. */
export async function updateCredentials(changed: Partial<UserCredentials>): Promise<void> {
  const epoch = sessionEpoch;
  const credentials = await getUserCredentials();
  if (credentials && epoch === sessionEpoch)
    await setUserCredentials({ ...credentials, ...changed });
}

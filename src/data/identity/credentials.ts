import { getErrorMessage, userEnabledLogError } from '@/core/services/logError';
import { getState } from '@/core/store/access';
import { keystore } from '@/platform/keystore';

export type UserCredentials = { email: string; password: string };

const KEY = 'userCredentials';

/** A new installation has a new id, and finds nothing of a former one. */
const getService = () => getState().app.cid;

/** A parser's message can quote the password, so a text that can't be read is no news to anybody. */
function readCredentials(text: string | null): UserCredentials | null {
  try {
    return text === null ? null : (JSON.parse(text) as UserCredentials | null);
  } catch {
    return null;
  }
}

export async function setUserCredentials(credentials: UserCredentials): Promise<void> {
  try {
    await keystore.setItem(KEY, JSON.stringify(credentials), getService());
  } catch (error) {
    userEnabledLogError(`Could not save key to keyStore with: ${getErrorMessage(error)}`);
  }
}

export async function getUserCredentials(): Promise<UserCredentials | null> {
  try {
    return readCredentials(await keystore.getItem(KEY, getService()));
  } catch (error) {
    userEnabledLogError(`Could not parse key from keyStore with: ${getErrorMessage(error)}`);
    return null;
  }
}

export async function deleteUserCredentials(): Promise<void> {
  try {
    await keystore.removeItem(KEY, getService());
  } catch (error) {
    userEnabledLogError(`Could not delete key from keyStore with: ${getErrorMessage(error)}`);
  }
}

/** After a change of password, so that the next silent sign-in uses the new one. */
export async function updatePassword(password: string): Promise<void> {
  const credentials = await getUserCredentials();
  if (credentials) await setUserCredentials({ ...credentials, password });
}

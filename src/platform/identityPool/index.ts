/*
 * Turns the callbacks of the Cognito library into promises, and its session objects into plain
 * token strings. The random numbers are imported first because imports run in order and the
 * library needs them as it loads. `openUserPool` creates one library pool, and each call of
 * `getUser` wraps a new library user around it. These user objects share the pool's sender and the
 * `notes` storage, through which a session stored by one can be found by a later one.
 */
import './randomNumbers';

import {
  AuthenticationDetails,
  CognitoUser,
  CognitoUserAttribute,
  CognitoUserPool,
  appendToCognitoUserAgent,
} from 'amazon-cognito-identity-js';
import type { CognitoUserSession } from 'amazon-cognito-identity-js';

import type { PoolSettings, PoolUser, SessionTokens, UserPool } from './contract';
import { speedUpPowers } from './largePowers';
import { askOnce } from './requests';

export { NETWORK_ERROR_CODE } from './contract';
export type { PoolAttribute, PoolUser, SessionNotes, SessionTokens, UserPool } from './contract';

speedUpPowers();

class LastingUser extends CognitoUser {
  /**
   * The library deletes a refused session right away, but the caller has to decide whether it is
   * over.
   */
  clearCachedUser(): void {}

  /** The library loads and stores the record after each change, but nobody reads it. */
  override getUserData(whenRead: Parameters<CognitoUser['getUserData']>[0]): void {
    // Has to be called even without data, since the library reports changed attributes as done
    // from this callback. Otherwise `updateAttributes` would never settle.
    whenRead();
  }
}

const readTokens = (session: CognitoUserSession): SessionTokens => ({
  accessToken: session.getAccessToken().getJwtToken(),
  idToken: session.getIdToken().getJwtToken(),
  refreshToken: session.getRefreshToken().getToken(),
});

function openUser(name: string, pool: CognitoUserPool, { notes }: PoolSettings): PoolUser {
  const user = new LastingUser({ Username: name, Pool: pool, Storage: notes });
  return {
    authenticate: password =>
      new Promise((resolve, reject) => {
        // A sign-in that needs a second step is rejected. Without these handlers the promise would
        // stay pending.
        const refuseChallenge = () => reject(new Error('The pool asks for more than a password'));
        user.authenticateUser(new AuthenticationDetails({ Username: name, Password: password }), {
          onSuccess: session => resolve(readTokens(session)),
          onFailure: reject,
          newPasswordRequired: refuseChallenge,
          mfaRequired: refuseChallenge,
          totpRequired: refuseChallenge,
          customChallenge: refuseChallenge,
          mfaSetup: refuseChallenge,
          selectMFAType: refuseChallenge,
        });
      }),
    getSession: () =>
      new Promise((resolve, reject) => {
        // The library also keeps the session in this user object, where `changePassword`,
        // `updateAttributes` and `verifyAttribute` look for it.
        user.getSession((error: Error | null, session: CognitoUserSession | null) =>
          session ? resolve(readTokens(session)) : reject(error),
        );
      }),
    changePassword: (currentPassword, password) =>
      new Promise((resolve, reject) => {
        user.changePassword(currentPassword, password, (error, answer) =>
          answer === 'SUCCESS' ? resolve() : reject(error),
        );
      }),
    forgotPassword: () =>
      new Promise((resolve, reject) => {
        user.forgotPassword({ onSuccess: () => resolve(), onFailure: reject });
      }),
    resendConfirmationCode: () =>
      new Promise((resolve, reject) => {
        user.resendConfirmationCode(error => (error ? reject(error) : resolve()));
      }),
    updateAttributes: attributes =>
      new Promise((resolve, reject) => {
        user.updateAttributes(attributes, error => (error ? reject(error) : resolve()));
      }),
    verifyAttribute: (attribute, code) =>
      new Promise((resolve, reject) => {
        user.verifyAttribute(attribute, code, { onSuccess: () => resolve(), onFailure: reject });
      }),
  };
}

export function openUserPool(settings: PoolSettings): UserPool {
  const { userPoolId, clientId, endpoint, userAgent, notes } = settings;
  appendToCognitoUserAgent(userAgent);
  const pool = new CognitoUserPool({
    UserPoolId: userPoolId,
    ClientId: clientId,
    endpoint,
    Storage: notes,
  });
  // Users take their sender from the pool, so this also covers their requests.
  askOnce(pool);
  const getUser = (name: string) => openUser(name, pool, settings);
  return {
    getUser,
    // Empties the whole storage, whatever the keys, so `notes` must hold nothing that should
    // outlast the session.
    forgetSession: () => notes.clear(),
    getCurrentUser: () => {
      // Takes only the name, because the library returns its own kind of user, which would delete
      // a refused session. The name doesn't show whether the session is still accepted,
      // `getSession` does.
      const name = pool.getCurrentUser()?.getUsername();
      return name === undefined ? undefined : getUser(name);
    },
    signUp: (name, password, attributes) =>
      new Promise((resolve, reject) => {
        const details = attributes.map(attribute => new CognitoUserAttribute(attribute));
        pool.signUp(name, password, details, [], (error, result) =>
          error ? reject(error) : resolve(result && getUser(name)),
        );
      }),
  };
}

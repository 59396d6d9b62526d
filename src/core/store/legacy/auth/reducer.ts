/*
 * Follows the older sign-in through its requests and keeps the result in one record. A start
 * action marks it as busy and clears earlier errors. The outcomes of a login or registration then
 * rebuild the record from `initialAuth`, so nothing of the attempt before is left. Joining the
 * club is different: it edits the current record, because the customer's authentication has to
 * outlast it.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { PayloadAction, UnknownAction } from '@reduxjs/toolkit';

import { storeRestored } from '../../restored';
import { ACTION } from '../../vocabulary';
import { initialAuth } from './state';
import type { AuthState, LegacyAuthentication } from './state';

type SignedIn = PayloadAction<{ auth: LegacyAuthentication }>;
type BookingSummary = PayloadAction<{ auth?: LegacyAuthentication } | undefined>;
type Refusal = UnknownAction & { errorCode: string | number };

const FAILED = 'Authentication Failed.';

/**
 * Leaves `authentication` alone, so a customer who joins the club stays signed in during the
 * request.
 */
const startAuthenticating = (auth: AuthState) => {
  auth.authenticating = true;
  auth.error = '';
  auth.errorCode = null;
  auth.registrationError = '';
  auth.registrationErrorCode = null;
};

/**
 * Ignores the current record. `authenticating` and old errors go back to their initial values
 * through the spread.
 */
const register = (_: AuthState, { payload }: SignedIn): AuthState => ({
  ...initialAuth,
  hasRegistered: true,
  authentication: payload.auth,
});

/**
 * Serves both a received and a failed booking summary. It only adds to an existing authentication
 * and never creates one. `Object.assign` skips an undefined source, so a payload without `auth`
 * changes nothing.
 */
const renewAuthentication = (auth: AuthState, { payload }: BookingSummary) => {
  if (auth.authentication) Object.assign(auth.authentication, payload?.auth);
};

/**
 * A stored error counts as well as a pending request. Such a record is dropped whole, including
 * its authentication.
 */
const wasInterrupted = (saved: AuthState) =>
  Boolean(saved.error || saved.registrationError || saved.authenticating);

/** The sign-in record of older versions. It is restored only if no request was pending. */
export default createReducer(initialAuth, builder =>
  builder
    .addCase(storeRestored, (_, { payload: { auth: saved } }) => ({
      ...(saved && !wasInterrupted(saved) ? saved : initialAuth),
      isRefreshingAuth: false,
    }))
    .addCase(ACTION.AUTHENTICATING, startAuthenticating)
    .addCase(ACTION.REGISTERING_CLUB_CORVANTA, startAuthenticating)
    .addCase(ACTION.AUTHENTICATION_CANCELLED, auth => {
      auth.authenticating = false;
    })
    .addCase(ACTION.REGISTRATION_SUCCESS, register)
    .addCase(ACTION.REGISTRATION_WITH_CLUB_CORVANTA_SUCCESS, register)
    .addCase(ACTION.CLUB_CORVANTA_REGISTRATION_SUCCESS, auth => {
      auth.authenticating = false;
      // Only flags change here, so unlike after `LOGIN_SUCCESS` the authentication stays.
      auth.hasRegisteredClubCorvanta = true;
    })
    .addCase(ACTION.REGISTRATION_SUCCESS_RESET, auth => {
      auth.hasRegistered = false;
    })
    .addCase(ACTION.LOGIN_SUCCESS, (_, { payload }: SignedIn) => ({
      ...initialAuth,
      authentication: payload.auth,
    }))
    .addCase(ACTION.REGISTRATION_FAIL, (_, { errorCode }: Refusal) => ({
      ...initialAuth,
      registrationError: FAILED,
      registrationErrorCode: errorCode,
    }))
    .addCase(ACTION.LOGIN_FAIL, (_, { errorCode }: Refusal) => ({
      ...initialAuth,
      error: FAILED,
      errorCode,
    }))
    .addCase(ACTION.CLUB_CORVANTA_REGISTRATION_FAIL, (auth, { errorCode }: Refusal) => {
      // A refusal by the club must not sign the customer out, so the record isn't rebuilt as it is
      // for the other two refusals.
      auth.authenticating = false;
      auth.registrationError = FAILED;
      auth.registrationErrorCode = errorCode;
    })
    .addCase(ACTION.REVOKE_TOKEN_FAILURE, ({ authentication }) => ({
      ...initialAuth,
      failedToLogout: Boolean(authentication),
    }))
    .addCase(ACTION.REVOKE_TOKEN_SUCCESS, () => initialAuth)
    .addCase(ACTION.AUTHENTICATION_RESET, () => initialAuth)
    .addCase(ACTION.REQUEST_BOOKING_SUMMARY_FAILED, renewAuthentication)
    .addCase(ACTION.RECEIVED_BOOKING_SUMMARY, renewAuthentication)
    .addCase(
      ACTION.TRANSFER_AUTH_TOKENS,
      (auth, { payload }: PayloadAction<LegacyAuthentication>) => {
        // Can also begin a sign-in: spreading null adds nothing, so null and `{ cid: '1' }` give
        // `{ cid: '1' }`. Fields that the payload lacks are kept.
        auth.authentication = { ...auth.authentication, ...payload };
      },
    ),
);

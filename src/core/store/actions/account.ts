/*
 * Sends club registrations and profile requests to the accounts service and reports their progress
 * as actions. Each request announces its start, then dispatches either a success with the answer
 * or a failure with an error code. Failures are caught here, so a caller learns of them from the
 * store and not from a rejected promise.
 */
import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import { getErrorCode } from '@/core/services/errorCodes';
import { ApiError, apiClient } from '@/data/clients/apiClient';
import { ENDPOINTS } from '@/data/clients/endpoints';

import type { AppDispatch } from '../access';
import { readAnswer } from '../readAnswer';
import { ACTION } from '../vocabulary';

const AUTH_GENERAL_ERROR = 'auth.generalError';

const { url, basePath } = ENDPOINTS.accounts;
const ACCOUNTS = `${url}${basePath}`;

/**
 * Only an `ApiError` brings a response to read a code from. Any other error passes undefined,
 * along with the general code to fall back on.
 */
const readErrorCode = (error: unknown) =>
  getErrorCode(error instanceof ApiError ? error.response : undefined, AUTH_GENERAL_ERROR);

export const registerClubCorvantaUser =
  (payload: unknown) =>
  async (dispatch: AppDispatch): Promise<void> => {
    dispatch({ type: ACTION.REGISTERING_CLUB_CORVANTA });
    try {
      const { data } = await apiClient.post(`${ACCOUNTS}/joinClubCorvanta`, payload);
      dispatch({ type: ACTION.CLUB_CORVANTA_REGISTRATION_SUCCESS, payload: data });
    } catch (error) {
      dispatch({
        type: ACTION.CLUB_CORVANTA_REGISTRATION_FAIL,
        errorCode: readErrorCode(error),
      });
    }
  };

type LegacyProfile = Partial<Record<'sfId' | 'firstName' | 'lastName' | 'businessId', string>>;
type ProfileAnswer = { profile?: LegacyProfile; membership?: { membershipNumber?: string } };

/**
 * Drops all fields but these four. A field that is undefined gets its default, so the stored
 * profile has all four keys.
 */
const cutProfile = ({
  sfId = '',
  firstName = '',
  lastName = '',
  businessId = '',
}: LegacyProfile) => ({
  sfId,
  firstName,
  lastName,
  businessId,
});

export const getProfile =
  (customerId: string, accessToken: string, market: string, flow?: string) =>
  async (dispatch: AppDispatch): Promise<void> => {
    dispatch({ type: ACTION.RETRIEVING_PROFILE });
    try {
      const address = `${ACCOUNTS}/profile?market=${market}`;
      const answer = readAnswer<ProfileAnswer>(
        await apiClient.post(address, { customerId, accessToken }),
      );
      // Only the profile is cut. The rest of the answer, such as the membership, goes to the store
      // as it came.
      const payload = { ...answer, profile: cutProfile(answer.profile ?? {}) };
      dispatch({ type: ACTION.RETRIEVE_PROFILE_SUCCESS, payload });
      // A membership number alone proves no new registration, since existing members have one too.
      // Only the flow `register` together with a number goes on.
      if (flow !== 'register' || !answer.membership?.membershipNumber) return;

      dispatch({ type: ACTION.CLUB_CORVANTA_REGISTRATION_SUCCESS, payload });
      void sendDataLayer({ event: ANALYTICS_EVENT.CLUB_CORVANTA_REGISTRATION });
    } catch (error) {
      dispatch({ type: ACTION.RETRIEVE_PROFILE_FAIL, errorCode: readErrorCode(error) });
    }
  };

type LegacyAccount = {
  profile?: { givenName?: string; familyName?: string };
  [field: string]: unknown;
};

export const updateUser =
  (account?: LegacyAccount) =>
  (dispatch: AppDispatch): void => {
    // Without a profile nothing is dispatched, so the stored account stays as it is.
    if (!account?.profile) return;

    // Renames the two names and leaves out the profile's other fields: `{ givenName: 'Ada', title:
    // 'Dr' }` becomes `firstName: 'Ada'` with an undefined `lastName`.
    const { givenName: firstName, familyName: lastName } = account.profile;
    dispatch({
      type: ACTION.ACCOUNT_UPDATED,
      payload: { ...account, profile: { firstName, lastName } },
    });
  };

export const resetAuthenticationState = () => ({ type: ACTION.AUTHENTICATION_RESET });

export const registrationSuccessReset = () => ({ type: ACTION.REGISTRATION_SUCCESS_RESET });

/*
 * Offers the club's store changes as actions and small thunks, none of which waits for a request
 * of its own.
 */
import { setWelcomeMessageSeen } from '@/data/customer/actions';

import type { AppDispatch } from '../access';
import { plainAction } from '../plainAction';
import { ACTION } from '../vocabulary';

export const clearClubCorvantaFeedbackMessage =
  () =>
  async (dispatch: AppDispatch): Promise<void> => {
    dispatch(setWelcomeMessageSeen(true));
  };

type LegacyAccount = {
  preferences?: { marketing?: Record<string, unknown>; [preference: string]: unknown };
  [field: string]: unknown;
};

/**
 * Copies every level it changes, so the caller's account stays untouched. The opt-in comes after
 * the spread and therefore replaces an earlier `false`, while other marketing choices are kept.
 * Missing preferences are created.
 */
const withClubOptIn = (account: LegacyAccount): LegacyAccount => ({
  ...account,
  preferences: {
    ...account.preferences,
    marketing: { ...account.preferences?.marketing, clubCorvantaOptIn: true },
  },
});

export const updateClubCorvantaRegistration =
  (account: LegacyAccount, auth: unknown) =>
  async (dispatch: AppDispatch): Promise<void> => {
    dispatch({
      type: ACTION.REGISTRATION_WITH_CLUB_CORVANTA_SUCCESS,
      payload: { account: withClubOptIn(account), auth },
    });
  };

export const updateUserRedeemablePoints = plainAction(
  ACTION.UPDATE_REDEEMABLE_POINTS,
  (redeemablePoints: number) => ({ redeemablePoints }),
);

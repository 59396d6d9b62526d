/*
 * Stops the earning of reward points once `LeavingForm` has checked the password. The form calls
 * `stopEarning`, which sends the opt-out by way of `changeMembership` and then renews the
 * membership data. The customer isn't taken out of the club, and the success sheet ends the visit.
 */
import { STOP_EARNING_REWARD_POINTS_SCREEN, useTrackScreenView } from '@/analytics';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { apolloClient, fromCustomerIdentity } from '@/data/clients';
import { i18n } from '@/localisation';
import { RewardsOptOutDocument } from '@/screens/account/documents/customerIdentity.generated';

import { LeavingForm } from './LeavingForm';
import { changeMembership, renewMembership } from './membership';

const texts = {
  heading: 'stopEarning.title',
  explanation: 'stopEarning.subTitle',
  question: 'stopEarning.confirmStopEarning',
  passwordLabel: 'changeEmail.label.currentPassword',
  noPassword: 'deleteAccount.error.enterPassword',
  wrongPassword: 'stopEarning.error.password',
  submit: 'stopEarning.CTA.submit',
  success: {
    title: 'stopEarning.title',
    heading: 'stopEarning.success.title',
    message: 'stopEarning.success.desc',
    button: 'stopEarning.success.CTA',
  },
} as const;

/**
 * The second function recognises the wanted state. Only a flag that is exactly `true` counts, so
 * missing loyalty data or a missing flag is no proof of the opt-out.
 */
async function stopEarning(): Promise<void> {
  await changeMembership(
    async () => {
      const { data } = await apolloClient.mutate({
        mutation: RewardsOptOutDocument,
        ...fromCustomerIdentity,
      });
      return data?.identityRewardsOptOut;
    },
    loyalty => loyalty?.optedOutOfRewards === true,
  );
  // Waits for the change, because data fetched earlier could still show the customer as earning
  // points.
  await renewMembership();
}

export const StopEarningRewardPointsScreen = () => {
  useTrackScreenView(STOP_EARNING_REWARD_POINTS_SCREEN);
  return (
    <LeavingForm
      texts={texts}
      leave={stopEarning}
      describeFailure={() => 'stopEarning.error.generic'}
    />
  );
};

StopEarningRewardPointsScreen.options = (): ScreenOptions => ({
  topBar: { visible: true, drawBehind: false, title: { text: i18n.t('stopEarning.heading') } },
});

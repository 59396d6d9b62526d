import { useMutation } from '@apollo/client/react';

import { STOP_EARNING_REWARD_POINTS_SCREEN, useTrackScreenView } from '@/analytics';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { fromCustomerIdentity } from '@/data/clients';
import { i18n } from '@/localisation';
import { RewardsOptOutDocument } from '@/screens/account/documents/customerIdentity.generated';

import { LeavingForm } from './LeavingForm';
import { renewMembership, requireSuccess } from './membership';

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

export const StopEarningRewardPointsScreen = () => {
  useTrackScreenView(STOP_EARNING_REWARD_POINTS_SCREEN);
  const { pop } = useNavigation();
  const [send] = useMutation(RewardsOptOutDocument, fromCustomerIdentity);
  const leave = async () => {
    const { data } = await send();
    requireSuccess(data?.identityRewardsOptOut);
    await renewMembership();
  };
  return (
    <LeavingForm
      texts={texts}
      leave={leave}
      describeFailure={() => 'stopEarning.error.generic'}
      onLeft={() => void pop()}
    />
  );
};

StopEarningRewardPointsScreen.options = (): ScreenOptions => ({
  topBar: { visible: true, drawBehind: false, title: { text: i18n.t('stopEarning.heading') } },
});

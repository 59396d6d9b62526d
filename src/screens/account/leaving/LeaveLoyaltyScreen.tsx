import { LEAVE_LOYALTY_SCREEN, useTrackScreenView } from '@/analytics';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { dispatch, getState } from '@/core/store/access';
import { apolloClient, fromCustomerIdentity } from '@/data/clients';
import { setDigitalCardImageBase64 } from '@/data/customer/actions';
import type { UserCredentials } from '@/data/identity';
import { i18n } from '@/localisation';
import { CloseIdentityLoyaltyAccountDocument } from '@/screens/account/documents/customerIdentity.generated';
import { isMember } from '@/screens/loyalty/rules/isMember';

import { LeavingForm } from './LeavingForm';
import { changeMembership, renewMembership } from './membership';

const texts = {
  heading: 'leaveLoyalty.subTitle',
  explanation: 'leaveLoyalty.desc',
  question: 'leaveLoyalty.confirmDesc',
  passwordLabel: 'changeEmail.label.currentPassword',
  noPassword: 'deleteAccount.error.enterPassword',
  wrongPassword: 'leaveLoyalty.error.password',
  submit: 'leaveLoyalty.CTA.submit',
  success: {
    title: 'leaveLoyalty.screen.title',
    heading: 'leaveLoyalty.success.title',
    message: 'leaveLoyalty.success.desc',
    button: 'leaveLoyalty.success.cta',
  },
} as const;

async function leaveClub({ email }: UserCredentials): Promise<void> {
  await changeMembership(
    async () => {
      const { data } = await apolloClient.mutate({
        mutation: CloseIdentityLoyaltyAccountDocument,
        ...fromCustomerIdentity,
      });
      return data?.closeIdentityLoyaltyAccount;
    },
    loyalty => !isMember(loyalty),
  );
  // Somebody else may have signed in since, whose own card is stored now.
  if (getState().user.account?.email !== email) return;
  // Whoever joins again gets another number, and mustn't show this card at the gate.
  dispatch(setDigitalCardImageBase64(''));
  await renewMembership();
}

export const LeaveLoyaltyScreen = () => {
  useTrackScreenView(LEAVE_LOYALTY_SCREEN);
  return (
    <LeavingForm
      texts={texts}
      leave={leaveClub}
      describeFailure={() => 'leaveLoyalty.error.generic'}
    />
  );
};

LeaveLoyaltyScreen.options = (): ScreenOptions => ({
  topBar: {
    visible: true,
    drawBehind: false,
    title: { text: i18n.t('leaveLoyalty.screen.title') },
  },
});

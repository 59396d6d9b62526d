/*
 * Ends the loyalty membership once `LeavingForm` has checked the password. The form calls
 * `leaveClub`, which sends the mutation by way of `changeMembership` and then renews the
 * membership data. As success texts are given, the form closes with its sheet.
 */
import { LEAVE_LOYALTY_SCREEN, useTrackScreenView } from '@/analytics';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { apolloClient, fromCustomerIdentity } from '@/data/clients';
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

/**
 * `changeMembership` gets the mutation and a test of the loyalty data that holds when the customer
 * is no longer a member.
 */
async function leaveClub(): Promise<void> {
  await changeMembership(
    async () => {
      const { data } = await apolloClient.mutate({
        mutation: CloseIdentityLoyaltyAccountDocument,
        ...fromCustomerIdentity,
      });
      // Without data this is undefined and doesn't throw, so judging the answer is left to
      // `changeMembership`.
      return data?.closeIdentityLoyaltyAccount;
    },
    loyalty => !isMember(loyalty),
  );
  // Comes after the change, so that the data is renewed from the new state. Should it reject, the
  // form reports a failure although the membership has been closed.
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

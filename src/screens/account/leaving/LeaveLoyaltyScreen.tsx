import { useMutation } from '@apollo/client/react';

import { LEAVE_LOYALTY_SCREEN, useTrackScreenView } from '@/analytics';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { dispatch } from '@/core/store/access';
import { fromCustomerIdentity } from '@/data/clients';
import { setDigitalCardImageBase64 } from '@/data/customer/actions';
import { i18n } from '@/localisation';
import { CloseIdentityLoyaltyAccountDocument } from '@/screens/account/documents/customerIdentity.generated';

import { LeavingForm } from './LeavingForm';
import { renewMembership, requireSuccess } from './membership';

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

export const LeaveLoyaltyScreen = () => {
  useTrackScreenView(LEAVE_LOYALTY_SCREEN);
  const { pop } = useNavigation();
  const [send] = useMutation(CloseIdentityLoyaltyAccountDocument, fromCustomerIdentity);
  const leave = async () => {
    const { data } = await send();
    requireSuccess(data?.closeIdentityLoyaltyAccount);
    // Whoever joins again gets another number, and mustn't show this card at the gate.
    dispatch(setDigitalCardImageBase64(''));
    await renewMembership();
  };
  return (
    <LeavingForm
      texts={texts}
      leave={leave}
      describeFailure={() => 'leaveLoyalty.error.generic'}
      onLeft={() => void pop()}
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

/*
 * Asks a newly registered customer to follow the link in an e-mail, and lets them request another
 * one. The layout and the inbox button come from `EmailSent`; this screen adds the address, the
 * hints and the resend link as footer. Resending goes through the `user` prop, and both success
 * and failure end in a feedback message. The cross in the top bar leaves the whole stack instead
 * of going back one screen.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { useLazyTrackScreenView, VERIFY_EMAIL_SCREEN } from '@/analytics';
import cross from '@/assets/cross.png';
import { COLOUR_CERULEAN_BLUE } from '@/components/legacy/theme';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { InlineLink } from '@/components/shared/InlineLink';
import { useTopBarPress } from '@/components/shared/useTopBarPress';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { i18n, uppercaseI18n } from '@/localisation';
import { EmailSent } from '@/screens/account/components/EmailSent';

/** The account is open once the link in the e-mail was followed. */
export const VerifyEmailScreen: ScreenComponent<'VerifyEmailScreen'> = ({ email, user }) => {
  const { popToRoot } = useNavigation();
  const { setFeedbackState } = useFeedbackState();
  const trackScreenView = useLazyTrackScreenView(VERIFY_EMAIL_SCREEN);
  // Depends on the tracker itself, so ordinary renders, such as one after a feedback message,
  // don't report the view again.
  useEffect(() => trackScreenView(), [trackScreenView]);
  // Past the form, whose account exists by now.
  useTopBarPress(buttonId => {
    // The id must match the one of the left button in `options` below, or the cross does nothing.
    if (buttonId === 'back') void popToRoot();
  });

  const sendAgain = async () => {
    try {
      // `user` is optional, and the throw sends this case into the same error message as a failed
      // request.
      if (!user) throw new Error('A link opened the screen, without an account');
      // Awaited, so that a rejection reaches the catch and the success message waits for the
      // request.
      await user.resendConfirmationCode();
      setFeedbackState({ message: i18n.t('verifyEmail.emailSent') });
    } catch {
      setFeedbackState({ message: i18n.t('cognito.error.serviceError'), isError: true });
    }
  };

  return (
    <EmailSent
      heading={i18n.t('verifyEmail.header')}
      footer={
        <CorvantaText textAlign="center">
          {i18n.t('verifyEmail.notReceived')}{' '}
          <InlineLink onPress={() => void sendAgain()}>
            <CorvantaText variant="BodyLLink" colour={COLOUR_CERULEAN_BLUE}>
              {i18n.t('verifyEmail.reSendEmail')}
            </CorvantaText>
          </InlineLink>
        </CorvantaText>
      }
    >
      {email && (
        <View>
          <CorvantaText textAlign="center">{i18n.t('verifyEmail.email')}</CorvantaText>
          <CorvantaText testID="email-address" variant="BodyLBold" textAlign="center">
            {email}
          </CorvantaText>
        </View>
      )}
      <CorvantaText textAlign="center">{i18n.t('verifyEmail.info')}</CorvantaText>
      <CorvantaText textAlign="center">{i18n.t('verifyEmail.openedInfo')}</CorvantaText>
    </EmailSent>
  );
};

// A function, so the title is translated when the options are asked for, not when the module
// loads.
VerifyEmailScreen.options = () => ({
  topBar: {
    visible: true,
    drawBehind: false,
    title: { text: uppercaseI18n('registerScreen.title.screen') },
    leftButtons: [{ id: 'back', icon: cross, testID: 'back-button' }],
  },
});

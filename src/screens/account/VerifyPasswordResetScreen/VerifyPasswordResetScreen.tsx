/*
 * Tells the customer that the e-mail for a password reset was sent, and to which address.
 * `EmailSent` supplies the layout and the inbox button, while the texts here ask to check the
 * inbox and log in again. The cross pops to the root of the stack.
 */
import { useTrackScreenView, VERIFY_PASSWORD_RESET_SCREEN } from '@/analytics';
import cross from '@/assets/cross.png';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { useTopBarPress } from '@/components/shared/useTopBarPress';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { i18n, uppercaseI18n } from '@/localisation';
import { EmailSent } from '@/screens/account/components/EmailSent';

export const VerifyPasswordResetScreen: ScreenComponent<'VerifyPasswordResetScreen'> = ({
  email,
}) => {
  const { popToRoot } = useNavigation();
  useTrackScreenView(VERIFY_PASSWORD_RESET_SCREEN);
  // The forms below aren't needed any more.
  useTopBarPress(buttonId => {
    // Pairs with the id `close` in `options` below; the two must change together.
    if (buttonId === 'close') void popToRoot();
  });

  return (
    <EmailSent heading={i18n.t('verifyEmail.emailSent')}>
      <CorvantaText variant="BodyLBold" textAlign="center">
        {email}
      </CorvantaText>
      <CorvantaText textAlign="center">{i18n.t('verifyPasswordReset.checkInbox')}</CorvantaText>
      <CorvantaText textAlign="center">{i18n.t('verifyPasswordReset.loginAgain')}</CorvantaText>
    </EmailSent>
  );
};

// The title comes from the forgotten password screen, so both steps share one heading.
VerifyPasswordResetScreen.options = () => ({
  topBar: {
    title: { text: uppercaseI18n('forgottenPasswordScreen.title.screen') },
    leftButtons: [{ id: 'close', icon: cross }],
  },
});

import { Image, ScrollView, StyleSheet } from 'react-native';

import { useTrackScreenView, VERIFY_PASSWORD_RESET_SCREEN } from '@/analytics';
import cross from '@/assets/cross.png';
import verifyEmail from '@/assets/verifyEmail.png';
import { LegacyButton } from '@/components/legacy/LegacyButton';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';
import { useTopBarPress } from '@/components/shared/useTopBarPress';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { i18n, uppercaseI18n } from '@/localisation';
import { openInbox } from '@/platform/emailApps';

export const VerifyPasswordResetScreen: ScreenComponent<'VerifyPasswordResetScreen'> = ({
  email,
}) => {
  const { popToRoot } = useNavigation();
  useTrackScreenView(VERIFY_PASSWORD_RESET_SCREEN);
  // The forms below aren't needed any more.
  useTopBarPress(buttonId => {
    if (buttonId === 'close') void popToRoot();
  });

  const openEmailApp = i18n.t('verifyEmail.openEmailApp');
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Image aria-hidden source={verifyEmail} />
      <CorvantaText role="heading" variant="FunctionalHeadingS" textAlign="center" margin={0}>
        {i18n.t('verifyEmail.emailSent')}
      </CorvantaText>
      <CorvantaText variant="BodyLBold" textAlign="center">
        {email}
      </CorvantaText>
      <CorvantaText textAlign="center">{i18n.t('verifyPasswordReset.checkInbox')}</CorvantaText>
      <CorvantaText textAlign="center">{i18n.t('verifyPasswordReset.loginAgain')}</CorvantaText>
      <LegacyButton accessibilityLabel={openEmailApp} onPress={() => void openInbox()}>
        {openEmailApp}
      </LegacyButton>
    </ScrollView>
  );
};

VerifyPasswordResetScreen.options = () => ({
  topBar: {
    title: { text: uppercaseI18n('forgottenPasswordScreen.title.screen') },
    leftButtons: [{ id: 'close', icon: cross }],
  },
});

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaceTokens.m,
    padding: spaceTokens.m,
    paddingBottom: spaceTokens.xl,
  },
});

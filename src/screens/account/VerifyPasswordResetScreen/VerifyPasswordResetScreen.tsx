import { Image, ScrollView, StyleSheet } from 'react-native';

import { useTrackScreenView, VERIFY_PASSWORD_RESET_SCREEN } from '@/analytics';
import cross from '@/assets/cross.png';
import verifyEmail from '@/assets/verifyEmail.png';
import { LegacyButton } from '@/components/legacy/LegacyButton';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';
import { useTopBarPress } from '@/components/shared/useTopBarPress';
import { popToRoot } from '@/core/navigation/navigator';
import type { ScreenComponentProps, ScreenOptions } from '@/core/navigation/navigator';
import { i18n, uppercaseI18n } from '@/localisation';
import { openInbox } from '@/platform/emailApps';

export const VerifyPasswordResetScreen = ({
  componentId,
  email,
}: ScreenComponentProps<'VerifyPasswordResetScreen'>) => {
  useTrackScreenView(VERIFY_PASSWORD_RESET_SCREEN);
  // The forms below have done their work.
  useTopBarPress(buttonId => {
    if (buttonId === 'close') void popToRoot(componentId);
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

VerifyPasswordResetScreen.options = (): ScreenOptions => ({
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

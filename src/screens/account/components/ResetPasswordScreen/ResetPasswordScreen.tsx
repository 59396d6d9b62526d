/*
 * Explains in a sheet that the password must be reset, and leads to the forgotten password screen.
 * The `isVisible` prop picks between two forms: a boolean drives the sheet, while a missing value
 * means navigation opened it as a screen, which shows an error page instead. The owner of the
 * sheet keeps the visibility and changes it through `onClose`.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';

import exclamation from '@/assets/exclamation.png';
import { Button } from '@/components/shared/Button';
import { CorvantaActionSheet } from '@/components/shared/CorvantaActionSheet';
import { CorvantaError } from '@/components/shared/CorvantaError';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { spaceTokens } from '@/components/shared/tokens';
import { ForgottenPasswordScreen } from '@/core/navigation/names';
import { useNavigation } from '@/core/navigation/useNavigation';
import { i18n } from '@/localisation';

/**
 * `undefined` and `false` differ: `false` is a sheet that is hidden at the moment, so an owner
 * must pass a real boolean.
 */
type ResetPasswordScreenProps = { isVisible?: boolean; onClose?: () => void };

/** A sheet for accounts that need a new password before they can sign in. */
export const ResetPasswordScreen = ({ isVisible, onClose }: ResetPasswordScreenProps) => {
  // Called before the early return below, since hooks have to run in every render.
  const { push, pop } = useNavigation();
  const resetPassword = i18n.t('resetPasswordScreen.cta');
  // When opened as a screen of its own, it isn't shown as a sheet.
  if (isVisible === undefined) return <CorvantaError onPress={() => void pop()} />;

  const openForgottenPassword = () => {
    // The sheet is told to close before the push, so it isn't left open over the new screen.
    onClose?.();
    void push({ name: ForgottenPasswordScreen });
  };

  return (
    <CorvantaActionSheet fullHeight showCloseButton isVisible={isVisible} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image aria-hidden source={exclamation} style={styles.picture} />
        <CorvantaText role="heading" variant="FunctionalHeadingM" textAlign="center" margin={0}>
          {i18n.t('resetPasswordScreen.pleaseReset')}
        </CorvantaText>
        <CorvantaText textAlign="center">{i18n.t('resetPasswordScreen.resetMessage')}</CorvantaText>
        <Button
          text={resetPassword}
          accessibilityLabel={resetPassword}
          onPressHandler={openForgottenPassword}
          style={styles.button}
        />
      </ScrollView>
    </CorvantaActionSheet>
  );
};

/**
 * Width and height share the value, which keeps the picture's box square.
 */
const PICTURE_SIZE = 64;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spaceTokens.m, padding: spaceTokens.m },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, marginTop: spaceTokens.xl },
  button: { alignSelf: 'stretch', marginTop: spaceTokens.xs },
});

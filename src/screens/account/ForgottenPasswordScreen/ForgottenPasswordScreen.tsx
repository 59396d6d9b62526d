/*
 * Asks for an email address and requests a password reset for it. A successful request leads on to
 * the screen that verifies the reset, with the address passed along, while a failure becomes a
 * feedback message. `ForgottenPasswordForm` holds the whole flow, and the exported screen is that
 * form wrapped in `WithFeedback`.
 */
import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { object, string } from 'yup';

import { FORGOTTEN_PASSWORD_SCREEN, useTrackScreenView } from '@/analytics';
import { TextInputWithErrorLabel } from '@/components/legacy/inputs';
import { LegacyButton } from '@/components/legacy/LegacyButton';
import { CorvantaKeyboardAwareScrollView } from '@/components/shared/CorvantaKeyboardAwareScrollView';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { useFeedbackState, WithFeedback } from '@/components/shared/FeedbackMessage';
import { autofill, checkWith, useSubmit, useTextField } from '@/components/shared/form';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { VerifyPasswordResetScreen } from '@/core/navigation/names';
import type { ScreenComponent } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { explainFailure } from '@/data/clients';
import { getCognitoErrorMessageKey, isCognitoError } from '@/data/identity';
import { i18n, uppercaseI18n } from '@/localisation';

import { requestPasswordReset } from './requestPasswordReset';

/**
 * An empty and a malformed address get the same message, so one text is enough. Blanks around the
 * address are trimmed before the check.
 */
const forgottenPasswordSchema = (invalidEmail: string) =>
  object({ email: string().trim().email(invalidEmail).required(invalidEmail) });

const ForgottenPasswordForm = () => {
  useTrackScreenView(FORGOTTEN_PASSWORD_SCREEN);
  // `isOpen` is asked after the request, because the customer can go back while it runs.
  const { isOpen, pushOutcome } = useNavigation();
  const { setFeedbackState } = useFeedbackState();
  const form = useForm({
    mode: 'onBlur',
    defaultValues: { email: '' },
    resolver: checkWith(() =>
      forgottenPasswordSchema(i18n.t('forgottenPasswordScreen.error.email')),
    ),
  });
  // Connects the form to the older input component, which takes its props directly and not a
  // `form` and a `name` as the shared fields do.
  const emailField = useTextField(form, 'email');

  const { submit, isSubmitting } = useSubmit(form, async ({ email }) => {
    try {
      // Awaited first, so the next screen opens only after the request was accepted; a rejection
      // skips the navigation and goes to the catch.
      await requestPasswordReset(email);
      // Somebody who has left this screen isn't pulled into the next one, but still learns from a
      // message that the mail was sent. The navigation isn't awaited, so the button's busy state
      // doesn't depend on it.
      if (isOpen()) void pushOutcome({ name: VerifyPasswordResetScreen, passProps: { email } });
      else setFeedbackState({ message: i18n.t('verifyEmail.emailSent') });
    } catch (error) {
      // Only an error of the pool is used to look up a message key; for others, such as a failed
      // connection, the lookup gets undefined and `explainFailure` works from the error itself.
      const refusal = isCognitoError(error) ? error : undefined;
      setFeedbackState({
        isError: true,
        message: i18n.t(explainFailure(error, getCognitoErrorMessageKey(refusal))),
      });
    }
  });

  // Used for the button's text and its accessibility label, so both stay the same.
  const send = i18n.t('forgottenPasswordScreen.CTA.send');
  return (
    <CorvantaKeyboardAwareScrollView contentContainerStyle={styles.content}>
      <CorvantaText>{i18n.t('forgottenPasswordScreen.label.forgotPassword')}</CorvantaText>
      <TextInputWithErrorLabel
        {...emailField}
        label={i18n.t('forgottenPasswordScreen.placeholder.email')}
        keyboardType="email-address"
        {...autofill.username}
        autoCapitalize="none"
        autoCorrect={false}
        onSubmitEditing={submit}
      />
      <LegacyButton
        accessibilityLabel={send}
        size="medium"
        isLoading={isSubmitting}
        disabled={isSubmitting}
        onPress={submit}
      >
        {send}
      </LegacyButton>
    </CorvantaKeyboardAwareScrollView>
  );
};

/**
 * The options below are set on this wrapped component, since it is the one that is exported, not
 * the form inside.
 */
export const ForgottenPasswordScreen: ScreenComponent<'ForgottenPasswordScreen'> = WithFeedback(
  ForgottenPasswordForm,
  { background: Colours.Greyscale.White },
);

// Evaluated on each call, so the title follows the language in use at that time.
ForgottenPasswordScreen.options = () => ({
  topBar: { title: { text: uppercaseI18n('forgottenPasswordScreen.title.screen') } },
});

const styles = StyleSheet.create({
  content: { gap: spaceTokens.m, padding: spaceTokens.m, paddingTop: spaceTokens.l },
});

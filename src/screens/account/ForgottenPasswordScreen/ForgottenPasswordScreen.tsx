import { yupResolver } from '@hookform/resolvers/yup';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { object, string } from 'yup';

import { FORGOTTEN_PASSWORD_SCREEN, useTrackScreenView } from '@/analytics';
import { TextInputWithErrorLabel } from '@/components/legacy/inputs';
import { LegacyButton } from '@/components/legacy/LegacyButton';
import { CorvantaKeyboardAwareScrollView } from '@/components/shared/CorvantaKeyboardAwareScrollView';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { WithFeedback, type WithFeedbackProps } from '@/components/shared/FeedbackMessage';
import { useTextField } from '@/components/shared/form/useTextField';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { VerifyPasswordResetScreen } from '@/core/navigation/names';
import { push } from '@/core/navigation/navigator';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { getCognitoErrorMessageKey, isCognitoError } from '@/data/identity';
import { i18n, uppercaseI18n } from '@/localisation';

import { requestPasswordReset } from './requestPasswordReset';

const forgottenPasswordSchema = (invalidEmail: string) =>
  object({ email: string().email(invalidEmail).required(invalidEmail) });

type ForgottenPasswordFormProps = { componentId: string } & WithFeedbackProps;

const ForgottenPasswordForm = ({ componentId, setFeedbackState }: ForgottenPasswordFormProps) => {
  useTrackScreenView(FORGOTTEN_PASSWORD_SCREEN);
  const [isLoading, setIsLoading] = useState(false);
  const form = useForm({
    mode: 'onBlur',
    defaultValues: { email: '' },
    resolver: yupResolver(forgottenPasswordSchema(i18n.t('forgottenPasswordScreen.error.email'))),
  });
  const emailField = useTextField(form, 'email');

  const onSubmit = async ({ email }: { email: string }) => {
    setIsLoading(true);
    try {
      await requestPasswordReset(email);
      void push(componentId, { name: VerifyPasswordResetScreen, passProps: { email } });
    } catch (error) {
      const refusal = isCognitoError(error) ? error : undefined;
      setFeedbackState({ isError: true, message: i18n.t(getCognitoErrorMessageKey(refusal)) });
    }
    setIsLoading(false);
  };
  const submit = () => {
    if (!isLoading) void form.handleSubmit(onSubmit)();
  };

  const send = i18n.t('forgottenPasswordScreen.CTA.send');
  return (
    <CorvantaKeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      <CorvantaText>{i18n.t('forgottenPasswordScreen.label.forgotPassword')}</CorvantaText>
      <TextInputWithErrorLabel
        {...emailField}
        label={i18n.t('forgottenPasswordScreen.placeholder.email')}
        keyboardType="email-address"
        textContentType="username"
        autoCapitalize="none"
        autoCorrect={false}
        onSubmitEditing={submit}
      />
      <LegacyButton
        accessibilityLabel={send}
        size="medium"
        isLoading={isLoading}
        disabled={isLoading}
        onPress={submit}
      >
        {send}
      </LegacyButton>
    </CorvantaKeyboardAwareScrollView>
  );
};

export const ForgottenPasswordScreen = Object.assign(
  WithFeedback(ForgottenPasswordForm, { background: Colours.Greyscale.White }),
  {
    options: (): ScreenOptions => ({
      topBar: { title: { text: uppercaseI18n('forgottenPasswordScreen.title.screen') } },
    }),
  },
);

const styles = StyleSheet.create({
  content: { gap: spaceTokens.m, padding: spaceTokens.m, paddingTop: spaceTokens.l },
});

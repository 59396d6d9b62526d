import { useState } from 'react';
import type { ReactNode } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { object, string } from 'yup';

import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { autofill, checkWith, PasswordField, useSubmit } from '@/components/shared/form';
import { Notification } from '@/components/shared/Notification';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getState } from '@/core/store/access';
import { authenticateUser, COGNITO_EXCEPTIONS, isCognitoError } from '@/data/identity';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';
import { AccountForm } from '@/screens/account/components/AccountForm';

import { SuccessSheet } from './SuccessSheet';
import type { SuccessTexts } from './SuccessSheet';

type Text = 'heading' | 'explanation' | 'question' | 'passwordLabel' | 'noPassword' | 'submit';

type LeavingFormProps = {
  texts: Record<Text, TranslationKey> & { wrongPassword: TranslationKey; success: SuccessTexts };
  /** Marks the field itself instead of showing a notice above it. */
  marksField?: boolean;
  submitLabel?: TranslationKey;
  /** Does what the password was asked for. Fails when it isn't done. */
  leave: () => Promise<void>;
  describeFailure: (error: unknown) => TranslationKey;
  /** The traveller has read that it is done. */
  onLeft: () => void;
  children?: ReactNode;
};

/** What is lost, the password, and one button. */
export function LeavingForm({
  texts,
  marksField = false,
  submitLabel = texts.submit,
  leave,
  describeFailure,
  onLeft,
  children,
}: LeavingFormProps) {
  const { isOpen } = useNavigation();
  const { setFeedback } = useFeedbackState();
  const [isRefused, setIsRefused] = useState(false);
  const [stage, setStage] = useState<'asking' | 'done' | 'read'>('asking');
  const form = useForm({
    mode: 'onBlur',
    defaultValues: { password: '' },
    resolver: checkWith(() => object({ password: string().required(i18n.t(texts.noPassword)) })),
  });

  const refuse = () => {
    if (marksField) form.setError('password', { message: i18n.t(texts.wrongPassword) });
    else setIsRefused(true);
  };
  const confirm = async ({ password }: { password: string }) => {
    setIsRefused(false);
    try {
      await authenticateUser(getState().user.account?.email ?? '', password);
      // Nothing has been sent yet, so going back while the password is checked means no.
      if (!isOpen()) return;
      await leave();
      setStage('done');
    } catch (error) {
      const isWrong =
        isCognitoError(error) && error.code === COGNITO_EXCEPTIONS.NOT_AUTHORIZED_EXCEPTION;
      if (isWrong) refuse();
      else setFeedback({ message: i18n.t(describeFailure(error)), isError: true });
    }
  };
  const { submit, isSubmitting } = useSubmit(form, confirm);

  return (
    <AccountForm>
      <CorvantaText role="heading" variant="BrandSemiHeadingM" allowFontScaling={false}>
        {i18n.t(texts.heading)}
      </CorvantaText>
      <CorvantaText>{i18n.t(texts.explanation)}</CorvantaText>
      <View style={styles.rule} />
      <CorvantaText variant="FunctionalHeadingS">{i18n.t(texts.question)}</CorvantaText>
      {isRefused && (
        <View style={styles.notice}>
          <Notification variant="error">
            <CorvantaText variant="BodyMCollapsed">{i18n.t(texts.wrongPassword)}</CorvantaText>
          </Notification>
        </View>
      )}
      <PasswordField
        form={form}
        name="password"
        {...autofill.currentPassword}
        label={i18n.t(texts.passwordLabel)}
        returnKeyType="done"
        onSubmitEditing={submit}
      />
      {children && <View style={styles.notice}>{children}</View>}
      <Button
        testId="leave"
        text={i18n.t(texts.submit)}
        accessibilityLabel={i18n.t(submitLabel)}
        isLoading={isSubmitting || stage !== 'asking'}
        onPressHandler={submit}
      />
      <SuccessSheet
        isVisible={stage === 'done'}
        texts={texts.success}
        onClose={() => {
          setStage('read');
          onLeft();
        }}
      />
    </AccountForm>
  );
}

const styles = StyleSheet.create({
  rule: {
    height: 1,
    marginVertical: spaceTokens.l,
    backgroundColor: Colours.Greyscale.SilverGrey,
  },
  notice: { marginBottom: spaceTokens.m },
});

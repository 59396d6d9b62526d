/*
 * Asks for the current password before something is given up, and is shared by the screens for
 * deleting, leaving the club and stopping rewards. A submit goes to `confirm`, which signs in with
 * the stored address and the typed password and only then calls the screen's `leave`. A wrong
 * password goes to `refuse`, an unknown user to `findOut`, other errors to `fail`. After success a
 * sheet is shown if the screen has texts for it, and closing it pops the screen.
 */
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
import { explainFailure, isTokenRefused } from '@/data/clients';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import { authenticateUser, COGNITO_EXCEPTIONS, isCognitoError } from '@/data/identity';
import type { UserCredentials } from '@/data/identity';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { AccountForm } from '@/screens/account/components/AccountForm';

import { sayGoodbye } from './sayGoodbye';
import { SuccessSheet } from './SuccessSheet';
import type { SuccessTexts } from './SuccessSheet';

type Text = 'heading' | 'explanation' | 'question' | 'passwordLabel' | 'noPassword' | 'submit';

type LeavingFormProps = {
  texts: Record<Text, TranslationKey> & {
    wrongPassword: TranslationKey;
    /** Without them `leave` says itself that it is done. */
    success?: SuccessTexts;
  };
  /** Marks the field itself instead of showing a notice above it. */
  marksField?: boolean;
  /**
   * Only the accessible name of the button. The visible text stays `texts.submit`.
   */
  submitLabel?: TranslationKey;
  /** Does what the password was asked for. Fails when it isn't done. */
  leave: (credentials: UserCredentials) => Promise<void>;
  describeFailure: (error: unknown) => TranslationKey;
  children?: ReactNode;
};

/** What is lost, the password, and one button. */
export function LeavingForm({
  texts,
  marksField = false,
  submitLabel = texts.submit,
  leave,
  describeFailure,
  children,
}: LeavingFormProps) {
  const { isOpen, pop } = useNavigation();
  const { setFeedbackState } = useFeedbackState();
  const [isRefused, setIsRefused] = useState(false);
  // Speaks when the text appears. `confirm` resets `isRefused` first, so a second wrong password
  // goes from undefined to the text again and is announced again.
  useAnnouncement(isRefused ? i18n.t(texts.wrongPassword) : undefined);
  // `done` opens the sheet and `read` closes it. Both keep the button loading, so it doesn't
  // become ready again while the screen is being popped. A failure leaves the stage at `asking`,
  // which allows another try.
  const [stage, setStage] = useState<'asking' | 'done' | 'read'>('asking');
  const form = useForm({
    // In the club's forms an emptied field says at once what is missing.
    mode: marksField ? 'onBlur' : 'all',
    defaultValues: { password: '' },
    resolver: checkWith(() => object({ password: string().required(i18n.t(texts.noPassword)) })),
  });

  const fail = (error: unknown) =>
    setFeedbackState({
      message: i18n.t(explainFailure(error, describeFailure(error))),
      isError: true,
    });

  // With `marksField` the state only feeds the announcement. Otherwise it also shows the notice
  // above the field.
  const refuse = () => {
    if (marksField) form.setError('password', { message: i18n.t(texts.wrongPassword) });
    setIsRefused(true);
  };

  /**
   * The address or the account is gone, by another phone or by an earlier try whose answer was lost.
   * Or a link has brought a guest here, who has neither.
   */
  const findOut = async (notFound: unknown, { email, password }: UserCredentials) => {
    const { customer, error } = await refetchCustomer();
    if (customer?.email && customer.email !== email) await confirm({ password });
    else if (email && isTokenRefused(error)) await sayGoodbye(email);
    else fail(notFound);
  };

  const confirm = async ({ password }: { password: string }) => {
    setIsRefused(false);
    // Read from the store at each call, so that the retry from `findOut` uses the address that has
    // just been fetched.
    const email = getState().user.account?.email ?? '';
    try {
      await authenticateUser(email, password);
    } catch (error) {
      // Whoever has gone back in the meantime gets no message about a password that no longer
      // matters.
      if (!isOpen()) return;
      const code = isCognitoError(error) ? error.code : undefined;
      if (code === COGNITO_EXCEPTIONS.NOT_AUTHORIZED_EXCEPTION) refuse();
      else if (code === COGNITO_EXCEPTIONS.USER_NOT_FOUND_EXCEPTION)
        await findOut(error, { email, password });
      else fail(error);
      return;
    }
    // Nothing has been sent yet, so going back while the password is checked means no.
    if (!isOpen()) return;
    // From here on going back stops nothing, so a failure is reported even if the form is closed.
    try {
      await leave({ email, password });
    } catch (error) {
      fail(error);
      return;
    }
    setStage('done');
    // The sheet belongs to this form and can't be seen once the screen is gone, so the success is
    // told as a feedback message.
    if (texts.success && !isOpen()) setFeedbackState({ message: i18n.t(texts.success.heading) });
  };
  const { submit, isSubmitting } = useSubmit(form, confirm);

  return (
    <AccountForm>
      <CorvantaText role="heading" variant="BrandSemiHeadingM">
        {i18n.t(texts.heading)}
      </CorvantaText>
      <CorvantaText>{i18n.t(texts.explanation)}</CorvantaText>
      <View style={styles.rule} />
      <CorvantaText variant="FunctionalHeadingS">{i18n.t(texts.question)}</CorvantaText>
      {isRefused && !marksField && (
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
      {texts.success && (
        <SuccessSheet
          isVisible={stage === 'done'}
          texts={texts.success}
          onClose={() => {
            // The stage changes first, so that the sheet is no longer visible when the screen is
            // popped.
            setStage('read');
            void pop();
          }}
        />
      )}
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

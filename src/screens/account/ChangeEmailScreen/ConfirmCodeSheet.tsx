/*
 * Asks for the code that was mailed to a new address, and hands it to the `confirm` it was given.
 * `ConfirmCodeSheet` owns the form and the frame, while `CodeForm` inside it does the submitting
 * and the sending of another code. A refusal that concerns the code appears at the field, and
 * other failures go to the sheet's own feedback. The sheet doesn't close itself after a success:
 * its owner does that by changing `isVisible`.
 */
import { useRef } from 'react';
import { useController } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/shared/Button';
import CodeField from '@/components/shared/CodeField';
import { CorvantaActionSheet } from '@/components/shared/CorvantaActionSheet';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { FeedbackStateProvider, useFeedbackState } from '@/components/shared/FeedbackMessage';
import { checkWith, useSheetForm, useSubmit } from '@/components/shared/form';
import { InlineLink } from '@/components/shared/InlineLink';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { COGNITO_EXCEPTIONS, isCognitoError } from '@/data/identity';
import { i18n } from '@/localisation';

import { confirmationSchema } from './changeEmailSchema';
import { getFailure } from './useEmailChange';

type CodeFormProps = {
  /** The address that the code was sent to. */
  email: string;
  /** Both reject with the pool's error. */
  confirm: (code: string) => Promise<void>;
  /**
   * Resolves once the request for another mail has succeeded; the form is emptied only then.
   */
  sendAgain: () => Promise<void>;
};

type ConfirmCodeSheetProps = CodeFormProps & { isVisible: boolean; onClose: () => void };

/**
 * Once a submit was tried, the code is checked again only at the next submit. A message would
 * therefore linger while the customer types, which is why the field's `onChange` clears it.
 */
const useCodeForm = (isVisible: boolean) =>
  useSheetForm(isVisible, {
    mode: 'onBlur',
    reValidateMode: 'onSubmit',
    defaultValues: { code: '' },
    resolver: checkWith(() => confirmationSchema(i18n.t('changeEmail.errors'))),
  });

/** It has a toast of its own, since it covers the screen's. */
export function ConfirmCodeSheet({ isVisible, onClose, ...change }: ConfirmCodeSheetProps) {
  // The form is created here and not in `CodeForm`, so that a half-typed code such as "204"
  // outlasts an unmount of the sheet's content.
  const form = useCodeForm(isVisible);
  return (
    <CorvantaActionSheet
      fullHeight
      showCloseButton
      closeOnTouchBackdrop={false}
      keyboardHandlerEnabled={false}
      title={i18n.t('changeEmail.title.verifyItsYou')}
      isVisible={isVisible}
      onClose={onClose}
    >
      <View style={styles.sheet}>
        <FeedbackStateProvider>
          <CodeForm form={form} {...change} />
        </FeedbackStateProvider>
      </View>
    </CorvantaActionSheet>
  );
}

const { CODE_MISMATCH_EXCEPTION, EXPIRED_CODE_EXCEPTION } = COGNITO_EXCEPTIONS;

function CodeForm({
  form,
  email,
  confirm,
  sendAgain,
}: CodeFormProps & { form: ReturnType<typeof useCodeForm> }) {
  // Reads the provider that `ConfirmCodeSheet` puts around this component, so messages appear in
  // the sheet and not on the screen beneath it.
  const { setFeedbackState } = useFeedbackState();
  const messages = i18n.t('changeEmail.errors');
  const { field, fieldState } = useController({ control: form.control, name: 'code' });

  // Only these two errors can be mended by typing another code. `Partial` makes the lookup of any
  // other error code possibly undefined, which the submit handler relies on.
  const refusals: Partial<Record<string, string>> = {
    [CODE_MISMATCH_EXCEPTION]: messages.code.invalid,
    [EXPIRED_CODE_EXCEPTION]: messages.code.expired,
  };
  // A resolved `confirm` needs no further step here, because its owner hides the sheet and reports
  // the success.
  const { submit, isSubmitting } = useSubmit(form, async ({ code }) => {
    try {
      await confirm(code);
    } catch (error) {
      // False for an error that isn't the pool's, and undefined for a pool error without an entry
      // in `refusals`; both lead to the general feedback below.
      const message = isCognitoError(error) && refusals[error.code];
      if (message) form.setError('code', { message });
      else setFeedbackState(getFailure(error));
    }
  });

  // A ref changes at once, whereas state would still read false in a second press before the next
  // render. Of three quick presses, the first sets it and the other two return.
  const isSending = useRef(false);
  const pressSendAgain = async () => {
    if (isSending.current) return;
    isSending.current = true;
    try {
      // Awaited before the reset, so a failed request leaves the typed code in place.
      await sendAgain();
      // The code before this one is worth nothing now.
      form.reset();
      setFeedbackState({ message: i18n.t('verifyEmail.emailSent') });
    } catch (error) {
      // A failure here says nothing about the typed code, so it goes to the feedback and not to
      // the field.
      setFeedbackState(getFailure(error));
    } finally {
      // Runs after a failure too; otherwise one lost request would block the link for as long as
      // this component stays mounted.
      isSending.current = false;
    }
  };

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <CorvantaText margin={spaceTokens.l}>
        {i18n.t('changeEmail.info.verifyCode', { email })}
      </CorvantaText>
      <CodeField
        name="code"
        label={i18n.t('changeEmail.label.securityCode')}
        value={field.value}
        error={fieldState.error?.message}
        onBlur={field.onBlur}
        onChange={code => {
          // Takes away a refusal such as "expired" with the first new character, since typing
          // doesn't trigger a check.
          form.clearErrors();
          field.onChange(code);
        }}
      />
      <Button
        variant="secondary"
        text={i18n.t('changeEmail.cta.verify')}
        isLoading={isSubmitting}
        onPressHandler={submit}
      />
      <View style={styles.help}>
        <View style={styles.question}>
          <CorvantaText margin={0}>{i18n.t('changeEmail.info.didNotGetCode')}</CorvantaText>
          <InlineLink onPress={() => void pressSendAgain()}>
            <CorvantaText variant="BodyLLink" colour={Colours.Core.CoreBlue}>
              {i18n.t('changeEmail.cta.sendAgain')}
            </CorvantaText>
          </InlineLink>
        </View>
        <CorvantaText variant="BodyS" textAlign="center" margin={0}>
          {i18n.t('changeEmail.info.checkSpamFolder')}
        </CorvantaText>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  content: { paddingHorizontal: spaceTokens.m, paddingBottom: spaceTokens.xxl },
  help: {
    gap: spaceTokens.xs,
    marginTop: spaceTokens.l,
    paddingTop: spaceTokens.l,
    borderTopWidth: 1,
    borderTopColor: Colours.Greyscale.SilverGrey,
  },
  question: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: spaceTokens.xs,
  },
});

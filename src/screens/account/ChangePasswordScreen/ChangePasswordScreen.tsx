/*
 * Lets a customer replace the password by giving the current one and a new one. `save` sends the
 * change, sorts failures into a notice on the form or general feedback, and on success updates the
 * stored credentials. It then waits for `useClosingDelay` to close the screen, which keeps the
 * button busy until the end. The account is read once before the request and compared afterwards,
 * because it can change during the wait.
 */
import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { CHANGE_PASSWORD_SCREEN, useTrackScreenView } from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { useFeedbackState } from '@/components/shared/FeedbackMessage';
import { autofill, checkWith, PasswordField, useSubmit } from '@/components/shared/form';
import { Notification } from '@/components/shared/Notification';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getState } from '@/core/store/access';
import { explainFailure, makeSure } from '@/data/clients';
import {
  changePassword,
  COGNITO_EXCEPTIONS,
  findRefusal,
  getCognitoErrorMessageKey,
  isCognitoError,
  updateCredentials,
} from '@/data/identity';
import { i18n } from '@/localisation';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { AccountForm } from '@/screens/account/components/AccountForm';

import { changePasswordSchema } from './changePasswordSchema';

type Passwords = { currentPassword: string; password: string };

/** Long enough to read that the password is saved. */
const CLOSING_DELAY_MS = 2000;

export const ChangePasswordScreen = () => {
  useTrackScreenView(CHANGE_PASSWORD_SCREEN);
  const { setFeedbackState } = useFeedbackState();
  const { isOpen } = useNavigation();
  const closeSoon = useClosingDelay();
  // Drives both the visible notice and the spoken announcement, so the two can't drift apart.
  const [isCurrentRefused, setIsCurrentRefused] = useState(false);
  useAnnouncement(isCurrentRefused ? i18n.t('changePasswordScreen.errors.invalid') : undefined);
  const form = useForm<Passwords>({
    mode: 'onBlur',
    defaultValues: { currentPassword: '', password: '' },
    resolver: checkWith(() => changePasswordSchema(i18n.t('changePasswordScreen.errors'))),
  });

  const save = async (passwords: Passwords) => {
    // Removes the notice of an earlier attempt. It also lets a second refusal switch the state
    // from false to true again, and not just leave it true.
    setIsCurrentRefused(false);
    const { password } = passwords;
    // Read before the request, for the comparison after it. Without an account both values are
    // undefined.
    const { customerId, email } = getState().user.account ?? {};
    try {
      // The second function can tell whether the change took effect when its answer was lost: if
      // the new password meets no refusal, it did. A record without an address makes this check
      // run with an empty one.
      await makeSure(
        () => changePassword(passwords),
        async () => (await findRefusal({ email: email ?? '', password })) === undefined,
        'password',
      );
    } catch (error) {
      const known = isCognitoError(error) ? error : undefined;
      // In this request the error means that the current password was wrong, so it gets its own
      // text in place of the general explanation.
      const isWrong = known?.code === COGNITO_EXCEPTIONS.NOT_AUTHORIZED_EXCEPTION;
      const message = isWrong
        ? 'changePasswordScreen.errors.invalid'
        : explainFailure(error, getCognitoErrorMessageKey(known));
      // The notice is part of this screen, so once the screen has been left the same message goes
      // to the general feedback.
      if (isWrong && isOpen()) setIsCurrentRefused(true);
      else setFeedbackState({ message: i18n.t(message), isError: true });
      // Ends the attempt with the screen open and the fields as typed; the steps below are for a
      // saved password only.
      return;
    }
    // Somebody else may have signed in since, whose own password is stored now.
    if (getState().user.account?.customerId === customerId) void updateCredentials({ password });
    // Stands outside the comparison above, so the success is reported even if the account has
    // changed since.
    setFeedbackState({ message: i18n.t('changePassword.feedback.success') });
    // Busy until the screen is gone: the old password would be refused now.
    await closeSoon();
  };
  // `isSubmitting` lasts as long as the promise of `save`, which includes the closing delay.
  const { submit, isSubmitting } = useSubmit(form, save);

  const saveText = i18n.t('accounts.button.save');
  return (
    <AccountForm>
      {isCurrentRefused && (
        <View style={styles.notice}>
          <Notification variant="error">
            <CorvantaText variant="BodyMCollapsed">
              {i18n.t('changePasswordScreen.errors.invalid')}
            </CorvantaText>
          </Notification>
        </View>
      )}
      <Requirements />
      <PasswordField
        form={form}
        name="currentPassword"
        {...autofill.currentPassword}
        label={i18n.t('changePassword.label.currentPassword')}
        next="password"
      />
      <PasswordField
        form={form}
        name="password"
        {...autofill.newPassword}
        label={i18n.t('changePassword.label.newPassword')}
        passwordStrength
        returnKeyType="go"
        onSubmitEditing={submit}
      />
      <Button
        variant="secondary"
        testId="default_button"
        text={saveText}
        accessibilityLabel={saveText}
        isLoading={isSubmitting}
        onPressHandler={submit}
      />
    </AccountForm>
  );
};

// A function, so the title is translated when the options are requested.
ChangePasswordScreen.options = (): ScreenOptions => ({
  topBar: {
    visible: true,
    drawBehind: false,
    title: { text: i18n.t('accounts.label.changePassword') },
  },
});

/** Closes the screen after a moment, unless the traveller has left it by then. */
function useClosingDelay() {
  // The hook hands back a function that starts the timer when it is called, not when the screen
  // renders.
  const { pop } = useNavigation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The cleanup reads the ref when the screen unmounts, so it finds a timer that was started long
  // after this effect ran. Without it, the late `pop` could close whatever screen is in front by
  // then.
  useEffect(() => () => clearTimeout(timer.current), []);
  return () =>
    new Promise<void>(resolve => {
      // Resolves only after `pop` has finished, so the wait is 2000 ms plus the closing itself. If
      // the timer is cleared first, the promise stays pending and `save` doesn't continue.
      timer.current = setTimeout(() => void pop().then(() => resolve()), CLOSING_DELAY_MS);
    });
}

/**
 * `as const` keeps the entries as literal keys, not plain strings, for the typed lookup in
 * `i18n.t`. The order here is the order on the screen.
 */
const requirements = [
  'changePasswordScreen.requirements.maxLength',
  'changePasswordScreen.requirements.upperCase',
  'changePasswordScreen.requirements.lowerCase',
  'changePasswordScreen.requirements.number',
] as const;

/**
 * A fixed list that doesn't react to typing; the checks themselves are in `changePasswordSchema`,
 * so a changed rule needs a change in both places.
 */
const Requirements = () => (
  <View style={styles.requirements}>
    <CorvantaText variant="BodyLBold">
      {i18n.t('changePasswordScreen.requirements.mustHave')}
    </CorvantaText>
    {requirements.map(requirement => (
      <View key={requirement} style={styles.requirement}>
        <View style={styles.dot} />
        <CorvantaText style={styles.text}>{i18n.t(requirement)}</CorvantaText>
      </View>
    ))}
  </View>
);

/**
 * Half of it is the corner radius: 8 by 8 with a radius of 4 gives a circle.
 */
const DOT_SIZE = 8;

const styles = StyleSheet.create({
  notice: { marginBottom: spaceTokens.m },
  requirements: { gap: spaceTokens.xxs, marginBottom: spaceTokens.l },
  requirement: { flexDirection: 'row', alignItems: 'baseline', gap: spaceTokens.xs },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    backgroundColor: Colours.Greyscale.Black,
  },
  text: { flexShrink: 1 },
});

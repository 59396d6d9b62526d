/*
 * Shows the login form and decides what follows once it is sent. The values go to `signIn`; a
 * failure becomes a feedback message or the sheet for a new password, and a success closes the
 * form and loads the account's data. The order depends on `premiumPass`: without it the form
 * closes before the loading, with it the data comes first and the opener is then told through
 * `onEnablePremiumPass`.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { View } from 'react-native';

import { LOGIN_SCREEN, useTrackScreenView } from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaKeyboardAwareScrollView } from '@/components/shared/CorvantaKeyboardAwareScrollView';
import { useFeedbackState, WithFeedback } from '@/components/shared/FeedbackMessage';
import { autofill, checkWith, PasswordField, TextField, useSubmit } from '@/components/shared/form';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { Colours } from '@/components/shared/tokens';
import { TopNav } from '@/components/shared/TopNav';
import { ForgottenPasswordScreen, RegisterScreen } from '@/core/navigation/names';
import type { ScreenComponent, ScreenComponentProps } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { explainFailure } from '@/data/clients';
import { i18n } from '@/localisation';
import { ResetPasswordScreen } from '@/screens/account/components/ResetPasswordScreen';
import loginSchema from '@/screens/account/rules/loginSchema';

import { NoAccount } from './components/NoAccount';
import { getLoginFailure } from './loginFailure';
import { styles } from './LoginScreen.styles';
import { loadAccount, signIn } from './signIn';

const UnconnectedLoginScreen = ({
  premiumPass = false,
  onEnablePremiumPass,
}: ScreenComponentProps<'LoginScreen'>) => {
  useTrackScreenView(LOGIN_SCREEN);
  const { push, dismissModal, isOpen } = useNavigation();
  const { setFeedbackState } = useFeedbackState();
  const [isResetSheetVisible, setIsResetSheetVisible] = useState(false);
  // With `onBlur` a field is checked when the traveller leaves it, so an address isn't called
  // invalid while it is still being typed for the first time.
  const form = useForm({
    mode: 'onBlur',
    defaultValues: { email: '', password: '' },
    resolver: checkWith(() => loginSchema(i18n.t('loginScreen.errors'))),
  });

  const openForgottenPassword = () => void push({ name: ForgottenPasswordScreen });
  // Tells the opener the result before the modal goes. It gets `true` after the sign-in and the
  // loading, and `false` from the back button of the top bar.
  const closeModal = (isSignedIn: boolean) => {
    onEnablePremiumPass?.(isSignedIn);
    void dismissModal();
  };

  // Turns an error of `signIn` into what the traveller sees. The code `RESET_REQUIRED`, for
  // example, opens the sheet, while too many password attempts give a message with a link to the
  // forgotten password screen.
  const showFailure = (error: unknown) => {
    const failure = getLoginFailure(error);
    if (failure.kind === 'resetPassword') {
      setIsResetSheetVisible(true);
      // The sheet went with the form if she has left it meanwhile.
      if (!isOpen())
        setFeedbackState({ message: i18n.t('resetPasswordScreen.resetMessage'), isError: true });
      return;
    }
    setFeedbackState({
      isError: true,
      message: i18n.t(explainFailure(error, failure.text)),
      link: failure.offersNewPassword
        ? { text: i18n.t('common.forgotPassword'), action: openForgottenPassword }
        : undefined,
    });
  };

  // The form stays open after an error, so that the traveller can correct the input and send it
  // again.
  const { submit, isSubmitting } = useSubmit(form, async credentials => {
    try {
      // A `false` means that another sign-in or a sign-out happened meanwhile. Closing the form or
      // loading data now would act on a session that isn't this one.
      if (!(await signIn(credentials))) return;
    } catch (error) {
      // Only `signIn` is inside the `try`: once the traveller is signed in, trouble with loading
      // must not be shown as a failed sign-in.
      showFailure(error);
      return;
    }
    // Not every tab closes it, and the password must not stay.
    if (!premiumPass) void dismissModal();
    // With `premiumPass` the modal stays open during this, so that the opener finds the account's
    // bookings in the store when it is told of the success.
    await loadAccount();
    if (premiumPass) closeModal(true);
  });

  const login = i18n.t('authScreen.CTA.login');
  // The email field hands over to the password through `next`, and the keyboard's "go" key there
  // calls the same `submit` as the button.
  return (
    <>
      {premiumPass && (
        <TopNav mode="dark" icon="chevronLeft" title={login} onClose={() => closeModal(false)} />
      )}
      <CorvantaKeyboardAwareScrollView
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.content}
      >
        <View style={styles.form}>
          <TextField
            form={form}
            name="email"
            label={i18n.t('loginScreen.placeholder.email')}
            keyboardType="email-address"
            {...autofill.username}
            autoCorrect={false}
            autoCapitalize="none"
            next="password"
          />
          <PasswordField
            form={form}
            name="password"
            label={i18n.t('loginScreen.placeholder.password')}
            {...autofill.currentPassword}
            returnKeyType="go"
            onSubmitEditing={submit}
          />
          <Button
            text={login}
            accessibilityLabel={login}
            testId="login"
            isLoading={isSubmitting}
            onPressHandler={submit}
          />
          <View style={styles.forgotten}>
            <TextWithIcon
              icon="arrowInCircleRight"
              iconPosition="right"
              colourVariant="blue"
              onPress={openForgottenPassword}
            >
              {i18n.t('loginScreen.CTA.forgotPassword')}
            </TextWithIcon>
          </View>
        </View>
        <View style={styles.gap} />
        <NoAccount onJoin={() => void push({ name: RegisterScreen })} />
      </CorvantaKeyboardAwareScrollView>
      <ResetPasswordScreen
        isVisible={isResetSheetVisible}
        onClose={() => setIsResetSheetVisible(false)}
      />
    </>
  );
};

export const LoginScreen: ScreenComponent<'LoginScreen'> = WithFeedback(UnconnectedLoginScreen, {
  background: Colours.Greyscale.White,
});

// A function, so that the title is translated when the options are asked for and the bar can
// depend on the passed property. With `premiumPass` the navigator's bar is hidden because the
// screen draws its own `TopNav`; showing both would give two titles.
LoginScreen.options = ({ premiumPass }) => ({
  // Continues the page's last section down to the phone's edge.
  layout: { background: Colours.Core.CoreCream },
  topBar: { visible: !premiumPass, title: { text: i18n.t('authScreen.CTA.login') } },
});

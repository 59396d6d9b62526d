/*
 * Shows the current address above a form for the new address and the current password, with the
 * sheet that asks for the mailed code. The state and the requests live in `useEmailChange`: its
 * `form` feeds both fields, `save` runs through `useSubmit`, and `sheet` holds the props of
 * `ConfirmCodeSheet`. Submitting therefore ends with the sheet becoming visible, and the address
 * shown here changes when the confirmed one reaches the store.
 */
import { CHANGE_EMAIL_SCREEN, useTrackScreenView } from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { autofill, PasswordField, TextField, useSubmit } from '@/components/shared/form';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import { AccountForm } from '@/screens/account/components/AccountForm';
import { PictogramHeader } from '@/screens/account/components/PictogramHeader';

import { ConfirmCodeSheet } from './ConfirmCodeSheet';
import { useEmailChange } from './useEmailChange';

export const ChangeEmailScreen = () => {
  useTrackScreenView(CHANGE_EMAIL_SCREEN);
  // Without an account this is undefined, and the line under the heading stays empty.
  const currentEmail = useAppSelector(state => state.user.account?.email);
  const { form, save, sheet } = useEmailChange();
  // The button and the password field's "go" key share this `submit`, so both take the same path
  // through validation and `save`.
  const { submit, isSubmitting } = useSubmit(form, save);

  // The sheet stands beside the form, not within it, and stays rendered while hidden; its
  // visibility comes in through `sheet`.
  return (
    <>
      <AccountForm>
        <PictogramHeader icon="emailDark">
          <CorvantaText variant="BodyLBold" margin={0}>
            {i18n.t('changeEmail.info.yourCurrentEmail')}
          </CorvantaText>
          <CorvantaText testID="current-email" colour={Colours.Greyscale.SteelGrey} margin={0}>
            {currentEmail}
          </CorvantaText>
        </PictogramHeader>
        <CorvantaText variant="BodyLBold" margin={spaceTokens.l}>
          {i18n.t('changeEmail.info.enterYourEmail')}
        </CorvantaText>
        <TextField
          form={form}
          name="email"
          {...autofill.email}
          label={i18n.t('changeEmail.label.newEmail')}
          keyboardType="email-address"
          autoCorrect={false}
          autoCapitalize="none"
          next="password"
        />
        <PasswordField
          form={form}
          name="password"
          {...autofill.currentPassword}
          label={i18n.t('changeEmail.label.currentPassword')}
          returnKeyType="go"
          onSubmitEditing={submit}
        />
        <Button
          variant="secondary"
          testId="sumbit"
          text={i18n.t('changeEmail.cta.save')}
          isLoading={isSubmitting}
          onPressHandler={submit}
        />
      </AccountForm>
      <ConfirmCodeSheet {...sheet} />
    </>
  );
};

// A function, so that the title is translated when the options are asked for and not when the
// module loads.
ChangeEmailScreen.options = (): ScreenOptions => ({
  topBar: {
    visible: true,
    drawBehind: false,
    title: { text: i18n.t('accounts.label.changeEmail') },
  },
});

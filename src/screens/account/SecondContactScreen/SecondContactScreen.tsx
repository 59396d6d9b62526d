/*
 * Lets the customer enter a second contact's name and a passphrase. The form and the way it is
 * saved come from useSecondContact, and useSubmit joins them into one `submit`. Both the button
 * and the keyboard's key in the passphrase field call it, so the two ways of sending behave alike.
 */
import { SECOND_CONTACT_SCREEN, useTrackScreenView } from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { autofill, PasswordField, TextField, useSubmit } from '@/components/shared/form';
import { spaceTokens } from '@/components/shared/tokens';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { i18n } from '@/localisation';
import { AccountForm } from '@/screens/account/components/AccountForm';

import { useSecondContact } from './useSecondContact';

export const SecondContactScreen = () => {
  useTrackScreenView(SECOND_CONTACT_SCREEN);
  const { form, save } = useSecondContact();
  // `isSubmitting` puts the button in its loading state, which shows that saving is under way.
  const { submit, isSubmitting } = useSubmit(form, save);

  return (
    <AccountForm>
      <CorvantaText margin={spaceTokens.l}>{i18n.t('secondContact.description')}</CorvantaText>
      <TextField
        form={form}
        name="name"
        {...autofill.somebodyElse}
        label={i18n.t('secondContact.contactName')}
        keyboardType="default"
        autoCorrect={false}
        autoCapitalize="none"
        next="passphrase"
        counterpart="passphrase"
      />
      <PasswordField
        form={form}
        name="passphrase"
        counterpart="name"
        {...autofill.somebodyElse}
        label={i18n.t('secondContact.contactPhrase')}
        autoCorrect={false}
        autoCapitalize="none"
        returnKeyType="next"
        onSubmitEditing={submit}
      />
      <Button
        variant="secondary"
        testId="submit-second-contact"
        text={i18n.t('accounts.button.save')}
        isLoading={isSubmitting}
        onPressHandler={submit}
      />
    </AccountForm>
  );
};

// The content starts below the top bar and not behind it, so the description isn't covered.
SecondContactScreen.options = (): ScreenOptions => ({
  topBar: { visible: true, drawBehind: false, title: { text: i18n.t('secondContact.title') } },
});

/*
 * Puts the email, password and consent fields into one working form. Typing updates `values`, and
 * leaving a field adds its name to `left`. Errors are worked out from both while rendering, so
 * they don't show before a text field has been left.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { HyperlinkText } from '@/components/legacy/HyperlinkText';
import { I18nText } from '@/components/legacy/I18nText';
import { PasswordInputWithErrorLabel } from '@/components/legacy/password';
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { i18n } from '@/localisation';

import { CheckboxWithErrorLabel } from './CheckboxWithErrorLabel';
import { TextInputWithErrorLabel } from './TextInputWithErrorLabel';

/** The fields as used when creating an account. */
function Registration() {
  const [values, setValues] = useState({ email: '', password: '' });
  const [isAdult, setIsAdult] = useState(false);
  // Names of the fields that have lost focus. A field left twice is listed twice, which changes
  // nothing, as only membership and emptiness are tested.
  const [left, setLeft] = useState<string[]>([]);

  const field = (name: keyof typeof values) => ({
    name,
    value: values[name],
    // The setter replaces the whole object, so the other field's text has to be copied along.
    onChangeText: (text: string) => setValues({ ...values, [name]: text }),
    onBlur: () => setLeft([...left, name]),
  });
  // Before the email field is left, even an empty address isn't wrong. Afterwards `ada` is wrong
  // and `ada@` is right, as the caller only looks for the @ sign.
  const isWrong = (name: keyof typeof values, isRight: boolean) => left.includes(name) && !isRight;

  // Leaving either text field is enough to show the consent error while the box is unticked.
  return (
    <View>
      <TextInputWithErrorLabel
        {...field('email')}
        label={i18n.t('registerScreen.placeholder.email')}
        keyboardType="email-address"
        isError={isWrong('email', values.email.includes('@'))}
        errorLabel={i18n.t('registerScreen.error.email')}
      />
      <PasswordInputWithErrorLabel
        {...field('password')}
        label={i18n.t('registerScreen.placeholder.password')}
        infoBoxProps={{
          message: <I18nText id="registerScreen.passwordRequirementsUpdated" localeBoldTags />,
        }}
      />
      <CheckboxWithErrorLabel
        name="age"
        accessibilityLabel={i18n.t('registerScreen.16years')}
        onPressHandler={setIsAdult}
        content={<I18nText id="registerScreen.16years" />}
        isError={left.length > 0 && !isAdult}
        errorLabel={i18n.t('registerScreen.errors').ageConsent.required}
      />
      <HyperlinkText string={i18n.t('registerScreen.link.marketingPrivacyPolicy')} />
    </View>
  );
}

export const specimens: Specimens = { 'new account': { Draw: Registration } };

/*
 * Draws the registration form around the form object that useRegistration supplies. Each input
 * binds itself to that object by its field name, so values and errors live there and not in this
 * screen. useSubmit joins the form and the register call into one submit, which both the button
 * and the return key of the last text field start. The password hint follows the same flag that
 * selects the validation rules.
 */
import { useContext } from 'react';
import { useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import type { TextInputProps } from 'react-native';

import { REGISTER_SCREEN, useTrackScreenView } from '@/analytics';
import { Hr } from '@/components/legacy/Hr';
import { HyperlinkText } from '@/components/legacy/HyperlinkText';
import { I18nText } from '@/components/legacy/I18nText';
import { CheckboxWithErrorLabel, TextInputWithErrorLabel } from '@/components/legacy/inputs';
import { LegacyButton } from '@/components/legacy/LegacyButton';
import { PasswordInputWithErrorLabel } from '@/components/legacy/password';
import { CorvantaText } from '@/components/shared/CorvantaText';
import { autofill, useSubmit, useTextField } from '@/components/shared/form';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { NavigationContext } from '@/core/navigation/useNavigation';
import { navigateToScreen } from '@/core/services/deepLinks';
import { i18n } from '@/localisation';
import type { TranslationKey } from '@/localisation';
import { AccountForm } from '@/screens/account/components/AccountForm';

import { useRegistration } from './useRegistration';

/** In the order in which the return key leads through them. */
const textFields = ['firstName', 'lastName', 'email', 'emailConfirm', 'password'] as const;

/**
 * Derived from the list, so a text field must have its place in the return key order before it can
 * be drawn.
 */
type TextName = (typeof textFields)[number];

export const RegisterScreen = () => {
  useTrackScreenView(REGISTER_SCREEN);
  // Links are opened on behalf of this component, so its id goes along with each target.
  const componentId = useContext(NavigationContext);
  const { form, register, needsSymbol } = useRegistration();
  const { submit, isSubmitting } = useSubmit(form, register);
  const openLink = (target: string) => navigateToScreen(target, componentId);

  // The props that the text fields have in common, derived from the position of the name. For
  // 'email', at index 2, the next one is 'emailConfirm', so the key reads "next" and moves the
  // focus there. For 'password', at index 4, there is no next one, so the key reads "go" and
  // submits.
  const field = (name: TextName) => {
    const next = textFields[textFields.indexOf(name) + 1];
    return {
      form,
      name,
      returnKeyType: next ? ('next' as const) : ('go' as const),
      submitBehavior: 'submit' as const,
      onSubmitEditing: () => (next ? form.setFocus(next) : submit()),
    };
  };

  return (
    <AccountForm>
      <CorvantaText margin={spaceTokens.m}>{i18n.t('registerScreen.title')}</CorvantaText>
      <TextField
        {...field('firstName')}
        {...autofill.firstName}
        label="registerScreen.placeholder.firstName"
      />
      <TextField
        {...field('lastName')}
        {...autofill.lastName}
        label="registerScreen.placeholder.lastName"
      />
      <TextField
        {...field('email')}
        {...autofill.username}
        counterpart="emailConfirm"
        label="registerScreen.placeholder.email"
        keyboardType="email-address"
      />
      <TextField
        {...field('emailConfirm')}
        {...autofill.email}
        label="registerScreen.placeholder.emailConfirm"
        keyboardType="email-address"
      />
      <Password {...field('password')} needsSymbol={needsSymbol} />
      <Consent form={form} name="ageConsent" text="registerScreen.16years" />
      <Hr />
      <Consent form={form} name="marketingConsented" text="registerScreen.marketingConsent" />
      <LegacyButton
        testID="register"
        accessibilityLabel={i18n.t('registerScreen.cta')}
        isLoading={isSubmitting}
        onPress={submit}
      >
        {i18n.t('registerScreen.cta')}
      </LegacyButton>
      <View style={styles.smallPrint}>
        <HyperlinkText
          string={i18n.t('registerScreen.link.privacyPolicy')}
          onPress={openLink}
          styles={linkStyles}
        />
        <HyperlinkText
          string={i18n.t('registerScreen.link.marketingPrivacyPolicy')}
          onPress={openLink}
          styles={linkStyles}
        />
        <CorvantaText variant="BodyS" colour={Colours.Greyscale.SteelGrey}>
          {i18n.t('registerScreen.marketingConsentFooter')}
        </CorvantaText>
      </View>
    </AccountForm>
  );
};

// A function, so the title is translated when the options are asked for and not when the module
// loads.
RegisterScreen.options = (): ScreenOptions => ({
  topBar: { visible: true, title: { text: i18n.t('registerScreen.title.screen') } },
});

/**
 * Follows the hook, so a field added to the schema is known to the inputs without a second
 * declaration.
 */
type Form = ReturnType<typeof useRegistration>['form'];

/**
 * The style is left out, so a caller can't restyle a single field.
 */
type FieldProps = Omit<TextInputProps, 'style'> & {
  form: Form;
  name: TextName;
};

/**
 * The schema reports two differing addresses on emailConfirm, although a change of email can cause
 * or cure that. The counterpart tells useTextField which other field is concerned.
 */
type TextFieldProps = FieldProps & { label: TranslationKey; counterpart?: TextName };

/**
 * The order of the spreads matters: props from the caller win over those of useTextField, and the
 * translated label and the keyboard type win over both. A field that names no keyboard gets the
 * default one.
 */
const TextField = ({ form, name, label, counterpart, ...input }: TextFieldProps) => (
  <TextInputWithErrorLabel
    {...useTextField(form, name, counterpart)}
    {...input}
    label={i18n.t(label)}
    keyboardType={input.keyboardType ?? 'default'}
  />
);

/**
 * The autofill props come last of the spreads, so those from the caller can't replace them. The
 * hint must agree with the schema in use: with needsSymbol it describes the shorter password with
 * a symbol, otherwise the longer one.
 */
const Password = ({ form, name, needsSymbol, ...input }: FieldProps & { needsSymbol: boolean }) => (
  <PasswordInputWithErrorLabel
    {...useTextField(form, name)}
    {...input}
    {...autofill.newPassword}
    label={i18n.t('loginScreen.placeholder.password')}
    infoBoxProps={{
      message: (
        <I18nText
          id={
            needsSymbol
              ? 'registerScreen.passwordRequirements'
              : 'registerScreen.passwordRequirementsUpdated'
          }
          localeBoldTags
        />
      ),
    }}
  />
);

/**
 * Only the two yes-or-no fields are allowed, which keeps field.value a boolean for the checkbox.
 */
type ConsentProps = {
  form: Form;
  name: 'ageConsent' | 'marketingConsented';
  text: TranslationKey;
};

/**
 * The box holds no state of its own: it shows the form's value, and a press goes to the form,
 * which then renders it again.
 */
function Consent({ form, name, text }: ConsentProps) {
  const { field, fieldState } = useController({ control: form.control, name });
  const change = (isGiven: boolean) => {
    field.onChange(isGiven);
    // The new value is already in the form here, so ticking the box removes its error at once. A
    // box without an error isn't judged yet.
    if (fieldState.invalid) void form.trigger(name);
  };
  return (
    <CheckboxWithErrorLabel
      name={name}
      accessibilityLabel={i18n.t(text)}
      content={<I18nText id={text} />}
      checked={field.value}
      onPressHandler={change}
      isError={fieldState.invalid}
      errorLabel={fieldState.error?.message}
    />
  );
}

const styles = StyleSheet.create({ smallPrint: { gap: spaceTokens.s, marginTop: spaceTokens.m } });

/**
 * Shared by both links, in which only the linked part is underlined.
 */
const linkStyles = StyleSheet.create({
  base: { fontSize: 14, lineHeight: 20 },
  hyperlink: { textDecorationLine: 'underline' },
});

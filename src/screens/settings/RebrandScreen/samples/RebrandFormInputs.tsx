/*
 * Brings the app's form inputs together in one working form, with the login and personal details
 * rules checking some of them. The form holds the values; hooks such as `useTextField` turn a
 * field into the props its input expects. Errors come from the resolver, and submitting shows the
 * values in an alert. The postcode is the exception: its input is disabled and shows its default
 * without being connected to the form.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { View } from 'react-native';
import { object, string } from 'yup';

import { LegacyButton } from '@/components/legacy/LegacyButton';
import { CorvantaClubNumberInput } from '@/components/shared/CorvantaClubNumberInput';
import { CorvantaDOBInput } from '@/components/shared/CorvantaDOBInput';
import type { DateParts } from '@/components/shared/CorvantaDOBInput';
import { CorvantaPasswordInput } from '@/components/shared/CorvantaPasswordInput';
import { CorvantaPhoneInput } from '@/components/shared/CorvantaPhoneInput';
import { CorvantaTextInput } from '@/components/shared/CorvantaTextInput';
import { Dropdown } from '@/components/shared/Dropdown';
import {
  checkWith,
  useDateField,
  useListField,
  usePhoneField,
  useSubmit,
  useTextField,
} from '@/components/shared/form';
import { getNationalityList } from '@/data/countries/nationalities';
import { i18n } from '@/localisation';
import { showAlert } from '@/platform/alerts';
import loginSchema from '@/screens/account/rules/loginSchema';
import { personalInformationSchema } from '@/screens/account/rules/personalInformationSchema';

/**
 * Gives the form its fields and their types, so a new input needs an entry here and in the
 * resolver's shape. Empty strings instead of undefined keep the inputs controlled from the first
 * render.
 */
const defaultValues = {
  phone: { number: '', countryCode: '' },
  email: '',
  password: '',
  postCode: 'E1 123',
  city: '',
  nationality: '',
  dateOfBirth: { day: '', month: '', year: '' },
  clubNumber: '12345678',
};

/** Only the fields that show their errors have rules. */
const createResolver = () =>
  checkWith(() =>
    loginSchema(i18n.t('loginScreen.errors'))
      .concat(
        personalInformationSchema(i18n.t('personalInformation.errors')).pick([
          'nationality',
          'dateOfBirth',
        ]),
      )
      .shape({
        phone: object({ countryCode: string().defined(), number: string().defined() }),
        postCode: string().defined(),
        city: string().defined(),
        clubNumber: string().defined(),
      }),
  );

export function RebrandFormInputs() {
  // The function itself is passed, not its result, so the resolver is created once per mount and
  // stays the same across renders.
  const [resolver] = useState(createResolver);
  const form = useForm({ mode: 'onBlur', defaultValues, resolver });
  const dateOfBirth = useDateField(form, 'dateOfBirth');
  // Takes `onChangeText` out of the props because the club number input reports changes through
  // `onChange`.
  const { onChangeText: changeClubNumber, ...clubNumber } = useTextField(form, 'clubNumber');
  // `JSON.stringify` drops keys that are undefined, so the password does not appear in the alert
  // at all.
  const { submit } = useSubmit(form, values =>
    showAlert('Form Values', JSON.stringify({ ...values, password: undefined }), [{ text: 'OK' }]),
  );

  // Passes on each change but checks only a date typed in full. With "1", "2", "1990" nothing is
  // checked yet; "01", "02", "1990" sets off the check. The new date has to be stored first, or
  // the check would see the previous one. Without a field name, `trigger` checks the whole form.
  const changeDateOfBirth = (date: DateParts) => {
    dateOfBirth.onChange(date);
    const isComplete = date.day.length === 2 && date.month.length === 2 && date.year.length === 4;
    if (isComplete) void form.trigger();
  };

  const login = i18n.t('loginScreen.CTA.submit');
  // Several hooks are called within the markup. That works as long as these inputs are rendered
  // unconditionally and in the same order; putting one behind a condition would break the rules of
  // hooks.
  return (
    <View>
      <CorvantaTextInput
        {...useTextField(form, 'email')}
        label={i18n.t('loginScreen.placeholder.email')}
        keyboardType="email-address"
        textContentType="username"
        autoComplete="username"
        autoCapitalize="none"
      />
      <CorvantaPasswordInput
        {...useTextField(form, 'password')}
        label={i18n.t('loginScreen.placeholder.password')}
        textContentType="password"
        autoComplete="current-password"
      />
      <CorvantaTextInput
        name="postCode"
        label="Postcode"
        value={defaultValues.postCode}
        isDisabled
      />
      <CorvantaTextInput
        {...useTextField(form, 'city')}
        label="City (not required)"
        placeholder="Placeholder"
      />
      <CorvantaPhoneInput {...usePhoneField(form, 'phone')} label="Phone number" />
      <Dropdown
        {...useListField(form, 'nationality')}
        label={i18n.t('personalInformation.nationality')}
        placeholder={i18n.t('personalInformation.select')}
        items={getNationalityList()}
      />
      <CorvantaDOBInput
        {...dateOfBirth}
        label={i18n.t('personalInformation.dateOfBirth')}
        hint={i18n.t('personalInformation.dateOfBirth.example')}
        onChange={changeDateOfBirth}
      />
      <CorvantaClubNumberInput
        {...clubNumber}
        label="Corvanta Club Number"
        hint="Enter your clubcard number"
        placeholder="Placeholder"
        onChange={changeClubNumber}
      />
      <LegacyButton accessibilityLabel={login} onPress={submit}>
        {login}
      </LegacyButton>
    </View>
  );
}

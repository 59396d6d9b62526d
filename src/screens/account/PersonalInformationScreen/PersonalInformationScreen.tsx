/*
 * Shows the traveller's personal data in a form and saves it once no field is wrong.
 * `usePersonalInformation` supplies the form and the saving; the screen draws the inputs, checks
 * them again when the button is pressed, and then either lists the wrong ones at the top or
 * submits. The names in `fields` lead to the labels and set the order of the summary, so a new
 * field needs an entry there and a translation under the same name.
 */
import { useEffect, useMemo, useRef, useState } from 'react';

import { PERSONAL_INFORMATION_SCREEN, useTrackScreenView } from '@/analytics';
import { Button } from '@/components/shared/Button';
import { CorvantaDOBInput } from '@/components/shared/CorvantaDOBInput';
import type { ScrollHandle } from '@/components/shared/CorvantaKeyboardAwareScrollView';
import { CorvantaPhoneInput } from '@/components/shared/CorvantaPhoneInput';
import { Dropdown } from '@/components/shared/Dropdown';
import {
  autofill,
  ErrorSummary,
  TextField as PlainTextField,
  useDateField,
  useListField,
  usePhoneField,
  useStoredKey,
  useSubmit,
} from '@/components/shared/form';
import type { ScreenOptions } from '@/core/navigation/navigator';
import { useAppSelector } from '@/core/store/hooks';
import { COUNTRIES_LIST } from '@/data/countries/countriesList';
import { getNationalityList } from '@/data/countries/nationalities';
import { i18n } from '@/localisation';
import { closeKeyboard } from '@/platform/keyboard';
import { AccountForm } from '@/screens/account/components/AccountForm';

import { usePersonalInformation } from './usePersonalInformation';
import type { PersonalInformationValues } from './usePersonalInformation';

/**
 * Taken from the hook's result, so that the field components follow a change to the form's values.
 */
type Form = ReturnType<typeof usePersonalInformation>['form'];
type FieldProps = { form: Form };

/** In the order of the form, which is also that of the summary. */
const fields = [
  'firstName',
  'lastName',
  'nationality',
  'dateOfBirth',
  'phoneNumber',
  'address',
  'city',
  'postCode',
  'country',
] as const;

/**
 * The union of the names above, which keeps `label` and the text fields from taking a name that
 * isn't in the list.
 */
type Field = (typeof fields)[number];

/**
 * The field's name is the last part of the translation key: 'city' reads
 * `personalInformation.city`.
 */
const label = (field: Field) => i18n.t(`personalInformation.${field}`);

export const PersonalInformationScreen = () => {
  useTrackScreenView(PERSONAL_INFORMATION_SCREEN);
  const { form, save } = usePersonalInformation();
  const { submit, isSubmitting } = useSubmit(form, save);
  // Holds what was wrong at the last press and not what is wrong now, so the summary doesn't
  // change while the traveller corrects the fields.
  const [errorList, setErrorList] = useState<readonly Field[]>([]);
  const page = useRef<ScrollHandle>(null);
  const { trigger, formState } = form;
  // The effect below depends on these values, so a record that changes later is checked as well.
  const { defaultValues: stored } = formState;
  // What the service wants to know and doesn't yet is marked from the start.
  useEffect(() => void trigger(), [trigger, stored]);

  const pressSave = async () => {
    closeKeyboard();
    // A number or date that was just typed hasn't been checked yet.
    await trigger();
    // Filtering `fields` keeps the order of the form: if the country and the city are wrong, the
    // list is ['city', 'country']. It must come after the awaited check, or it would read old
    // results.
    const wrong = fields.filter(field => form.getFieldState(field).invalid);
    // Also set when it is empty, which clears the summary of an earlier attempt. The array is a
    // new one at each press, so `attempt` changes even if the same fields are wrong again.
    setErrorList(wrong);
    // The summary is at the top and the button at the bottom, so without scrolling the traveller
    // might not see why nothing was saved.
    if (wrong.length > 0) page.current?.scrollToPosition(0, 0);
    else submit();
  };

  // The date and the phone number have a `key` from `useStoredKey`: when it changes, React mounts
  // them anew and they start from the stored value. The prefixes keep the two keys different even
  // if that hook gives both the same result, since siblings must not share a key.
  return (
    <AccountForm ref={page}>
      <ErrorSummary
        title={i18n.t('personalInformation.error.title')}
        fields={errorList.map(label)}
        attempt={errorList}
      />
      <TextField form={form} name="firstName" next="lastName" {...autofill.firstName} />
      <TextField form={form} name="lastName" {...autofill.lastName} />
      <Nationality form={form} />
      <DateOfBirth key={`birth ${useStoredKey(form, 'dateOfBirth')}`} form={form} />
      <PhoneNumber key={`phone ${useStoredKey(form, 'phoneNumber')}`} form={form} />
      <TextField form={form} name="address" next="city" {...autofill.street} />
      <TextField form={form} name="city" next="postCode" {...autofill.city} />
      <TextField form={form} name="postCode" {...autofill.postCode} />
      <Country form={form} />
      <Button
        variant="secondary"
        testId="submit-personal-info"
        text={i18n.t('personalInformation.save')}
        isLoading={isSubmitting}
        onPressHandler={() => void pressSave()}
      />
    </AccountForm>
  );
};

// A function, so that the title is translated when the options are asked for and not when the
// module loads.
PersonalInformationScreen.options = (): ScreenOptions => ({
  topBar: { visible: true, title: { text: i18n.t('personalInformation.title') } },
});

/**
 * Narrows `name` to the names in `fields`, because the wrapper also makes the label from it.
 */
type TextFieldProps = React.ComponentProps<typeof PlainTextField<PersonalInformationValues>> & {
  name: Field;
};

/**
 * The settings after the spread win over the same props from a caller, so a `returnKeyType` passed
 * in would have no effect.
 */
const TextField = ({ name, ...input }: TextFieldProps) => (
  <PlainTextField
    {...input}
    name={name}
    label={label(name)}
    keyboardType="default"
    autoCorrect={false}
    autoCapitalize="none"
    returnKeyType="next"
  />
);

/**
 * A component of its own, so that the `key` it gets in the screen also starts the hook's state
 * anew. If the hook were called in the screen, its state would outlast the change.
 */
const DateOfBirth = ({ form }: FieldProps) => (
  <CorvantaDOBInput
    {...useDateField(form, 'dateOfBirth')}
    label={label('dateOfBirth')}
    hint={i18n.t('personalInformation.dateOfBirth.example')}
  />
);

/**
 * Calls its hook here for the same reason as the date of birth.
 */
const PhoneNumber = ({ form }: FieldProps) => (
  <CorvantaPhoneInput
    {...usePhoneField(form, 'phoneNumber')}
    label={label('phoneNumber')}
    returnKeyType="done"
  />
);

/**
 * The list depends on the locale in the store. It is kept between renders and built again only
 * when the locale changes, not at each change in the form.
 */
function Nationality({ form }: FieldProps) {
  const market = useAppSelector(state => state.locale.locale);
  const nationalities = useMemo(() => getNationalityList(market), [market]);
  return (
    <Dropdown
      {...useListField(form, 'nationality')}
      label={label('nationality')}
      placeholder={i18n.t('personalInformation.select')}
      items={nationalities}
    />
  );
}

/**
 * Takes one constant list whatever the locale, so unlike the nationalities it has nothing to
 * compute or keep.
 */
const Country = ({ form }: FieldProps) => (
  <Dropdown
    {...useListField(form, 'country')}
    label={label('country')}
    placeholder={i18n.t('personalInformation.select')}
    items={COUNTRIES_LIST}
  />
);

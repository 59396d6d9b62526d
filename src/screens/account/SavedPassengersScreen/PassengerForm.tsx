/*
 * The form for a passenger's details, used both for adding and for editing. usePassengerForm makes
 * the form state in the sheet that shows it, and PassengerForm draws the fields and submits them.
 * Submitting runs the schema's checks first, then gives the details to `onSave` together with an
 * id.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/shared/Button';
import { CorvantaClubNumberInput } from '@/components/shared/CorvantaClubNumberInput';
import { CorvantaPhoneInput } from '@/components/shared/CorvantaPhoneInput';
import { getStartingDialCode } from '@/components/shared/CorvantaPhoneInput/dialCodes';
import {
  autofill,
  checkWith,
  TextField,
  usePhoneField,
  useSheetForm,
  useSubmit,
  useTextField,
} from '@/components/shared/form';
import { spaceTokens } from '@/components/shared/tokens';
import { getState } from '@/core/store/access';
import { i18n } from '@/localisation';

import { makePassengerId, savedPassengerSchema } from './savedPassenger';
import type { PassengerDetails, SavedPassenger } from './savedPassenger';

/**
 * Made on each call and not once, since the starting dial code depends on the locale the store
 * holds at that moment. The store must therefore be bound before the first render.
 */
const makeEmptyDetails = (): PassengerDetails => ({
  firstName: '',
  lastName: '',
  email: '',
  phone: { countryCode: getStartingDialCode(undefined, getState().locale.locale), number: '' },
  membershipNumber: '',
});

/**
 * Fields are checked when they are left. Without a passenger the form starts from the empty
 * details.
 */
export const usePassengerForm = (isVisible: boolean, passenger?: SavedPassenger) =>
  useSheetForm(isVisible, {
    mode: 'onBlur',
    defaultValues: passenger ?? makeEmptyDetails(),
    resolver: checkWith(() => savedPassengerSchema(i18n.t('savedPassengersVireo.errors'))),
  });

type PassengerFormProps = {
  form: ReturnType<typeof usePassengerForm>;
  /** Missing for a new passenger. */
  passenger?: SavedPassenger;
  buttonText: string;
  onSave: (passenger: SavedPassenger) => void;
};

export function PassengerForm({ form, passenger, buttonText, onSave }: PassengerFormProps) {
  // Drawn once when the form is mounted, so renders in between don't change it. An edited
  // passenger keeps its id, by which the list finds the entry to replace.
  const [id] = useState(() => passenger?.id ?? makePassengerId());
  // An edit must not be reset: that would bring back the values from before, and a second press
  // would save them over the changes. After adding, the reset leaves the required names empty, so
  // a second press fails the checks.
  const { submit } = useSubmit(form, details => {
    // The id comes last, so it wins over one that the details may carry along.
    onSave({ ...details, id });
    // The button can still be pressed while the sheet closes, and would add the same one again.
    if (!passenger) form.reset();
  });

  const phone = usePhoneField(form, 'phone');
  const membershipNumber = useTextField(form, 'membershipNumber');
  // `as const` keeps 'done' a literal type, which the fields' props ask for instead of any string.
  const field = { ...autofill.somebodyElse, autoCorrect: false, returnKeyType: 'done' } as const;

  return (
    <View style={styles.form}>
      <TextField
        form={form}
        name="firstName"
        {...field}
        label={i18n.t('savedPassengersVireo.addPassengers.firstName')}
        keyboardType="default"
        autoCapitalize="words"
      />
      <TextField
        form={form}
        name="lastName"
        {...field}
        label={i18n.t('savedPassengersVireo.addPassengers.lastName')}
        keyboardType="default"
        autoCapitalize="words"
      />
      <TextField
        form={form}
        name="email"
        {...field}
        label={i18n.t('savedPassengersVireo.addPassengers.email')}
        keyboardType="default"
        autoCapitalize="none"
      />
      <CorvantaPhoneInput
        {...phone}
        {...field}
        label={i18n.t('savedPassengersVireo.addPassengers.phone')}
      />
      <CorvantaClubNumberInput
        {...membershipNumber}
        {...field}
        label={i18n.t('savedPassengersVireo.addPassengers.membershipNumber')}
        onSubmitEditing={submit}
      />
      <Button
        variant="secondary"
        testId="save"
        text={buttonText}
        onPressHandler={submit}
        style={styles.save}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { alignSelf: 'stretch' },
  save: { marginTop: spaceTokens.s },
});

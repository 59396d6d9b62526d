import type { FieldPath, FieldPathByValue } from 'react-hook-form';

import { CorvantaTextInput } from '@/components/shared/CorvantaTextInput';
import type { CorvantaTextInputProps } from '@/components/shared/CorvantaTextInput';
import { Dropdown } from '@/components/shared/Dropdown';
import { useListField, useTextField } from '@/components/shared/form';
import type { Choice } from '@/data/passengerInformation/choices';
import type { APIFormValues } from '@/data/passengerInformation/formValues';
import { i18n } from '@/localisation';

import type { useAPIForm } from '../hooks/useAPIForm';

export type PassengerForm = ReturnType<typeof useAPIForm>['form'];

type TextName = FieldPathByValue<APIFormValues, string>;

type TextFieldProps = Omit<CorvantaTextInputProps, 'name'> & {
  form: PassengerForm;
  name: TextName;
  /** The field that the return key leads to. */
  next?: FieldPath<APIFormValues>;
};

export function TextField({ form, name, next, ...input }: TextFieldProps) {
  return (
    <CorvantaTextInput
      {...useTextField(form, name)}
      autoCorrect={false}
      autoCapitalize="none"
      returnKeyType="next"
      submitBehavior={next ? 'submit' : 'blurAndSubmit'}
      onSubmitEditing={() => next && form.setFocus(next)}
      {...input}
    />
  );
}

type ListFieldProps = {
  form: PassengerForm;
  name: TextName;
  label: string;
  items: readonly Choice[];
};

export const ListField = ({ form, name, ...list }: ListFieldProps) => (
  <Dropdown
    {...useListField(form, name)}
    placeholder={i18n.t('advancePassengerInformationForm.select')}
    {...list}
  />
);

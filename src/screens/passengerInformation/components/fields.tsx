/*
 * Adapts the shared text field and dropdown to the passenger form, so that its sections share the
 * same defaults and types.
 */
import type { FieldPathByValue } from 'react-hook-form';

import { Dropdown } from '@/components/shared/Dropdown';
import { TextField as PlainTextField, useListField } from '@/components/shared/form';
import type { Choice } from '@/data/passengerInformation/choices';
import type { APIFormValues } from '@/data/passengerInformation/formValues';
import { i18n } from '@/localisation';

import type { useAPIForm } from '../hooks/useAPIForm';

export type PassengerForm = ReturnType<typeof useAPIForm>['form'];

/**
 * Paths whose value is a string, nested ones such as `infant.firstName` included. A whole group
 * such as `dateOfBirth` doesn't match.
 */
type TextName = FieldPathByValue<APIFormValues, string>;

type TextFieldProps = React.ComponentProps<typeof PlainTextField<APIFormValues>>;

/**
 * The props are spread last, so a field can replace any of the three defaults, for example the
 * return key.
 */
export const TextField = (input: TextFieldProps) => (
  <PlainTextField autoCorrect={false} autoCapitalize="none" returnKeyType="next" {...input} />
);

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

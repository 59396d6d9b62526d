/*
 * Supplies sample states of the text field, each as a component that can be drawn by itself.
 * `draw` holds on to a set of props, and `Field` keeps the typed text in its own state, so that
 * typing changes the sample. Errors come from the props alone, as nothing here checks the address.
 */
import { useState } from 'react';

import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { CorvantaTextInput } from './CorvantaTextInput';
import type { CorvantaTextInputProps } from './CorvantaTextInput';

function Field({ value: first = '', ...props }: Partial<CorvantaTextInputProps>) {
  // The sample's `value` is only the starting text. State and setter follow the spread props, so a
  // sample can replace `name` and `label` but not these two.
  const [value, setValue] = useState(first);
  return (
    <CorvantaTextInput
      name="email"
      label="Email"
      {...props}
      value={value}
      onChangeText={setValue}
    />
  );
}

const draw = (state: Partial<CorvantaTextInputProps>) => () => <Field {...state} />;

export const specimens: Specimens = {
  empty: { Draw: draw({ placeholder: 'name@example.com' }) },
  filled: { Draw: draw({ value: 'ada@example.com' }) },
  disabled: { Draw: draw({ value: 'ada@example.com', isDisabled: true }) },
  'in error': {
    Draw: draw({ value: 'ada@', isError: true, errorLabel: 'Enter a valid email address' }),
  },
  'disabled and in error': {
    Draw: draw({
      value: 'ada@',
      isDisabled: true,
      isError: true,
      errorLabel: 'Enter a valid email address',
    }),
  },
  'with strength meter': { Draw: draw({ label: 'New password', passwordStrength: true }) },
  'long German texts': {
    Draw: draw({
      label: 'Geburtsdatum und Ausstellungsort des Reisedokuments',
      value: 'Donaudampfschifffahrtsgesellschaft am Rhein',
      passwordStrength: true,
      isError: true,
      errorLabel: 'Bitte geben Sie den Ausstellungsort so an, wie er im Reisedokument steht',
    }),
  },
};

/*
 * Shows the password field in its states. `Field` holds the text, so that one can type into a
 * specimen as in a real form.
 */
import { useState } from 'react';

import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { CorvantaPasswordInput } from './CorvantaPasswordInput';
import type { CorvantaPasswordInputProps } from './CorvantaPasswordInput';

/**
 * `value` is just the starting text. The state comes after the spread props, so they can't replace
 * the current text or its setter.
 */
function Field({ value: first = 'Trainspotting', ...props }: Partial<CorvantaPasswordInputProps>) {
  const [value, setValue] = useState(first);
  return (
    <CorvantaPasswordInput
      name="password"
      label="Password"
      {...props}
      value={value}
      onChangeText={setValue}
    />
  );
}

/**
 * An empty string must be passed for an empty field, since the default text replaces only
 * undefined.
 */
export const specimens: Specimens = {
  empty: { Draw: () => <Field value="" /> },
  filled: { Draw: () => <Field /> },
  'with strength meter': { Draw: () => <Field label="New password" value="" passwordStrength /> },
  'in error': { Draw: () => <Field isError errorLabel="Password is incorrect" /> },
  disabled: { Draw: () => <Field isDisabled /> },
};

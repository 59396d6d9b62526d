/*
 * Samples of the date field, each run by a small component that keeps the typed text, since the
 * field takes its value from outside.
 */
import { useState } from 'react';

import information from '@/assets/icons/information.png';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { CorvantaDateInput } from './CorvantaDateInput';
import type { CorvantaDateInputProps } from './CorvantaDateInput';
import { defaultInputStyles } from './styles';

/** The error's frame takes its width from the field. */
const tall = { containerStyle: { ...defaultInputStyles.containerStyle, height: 52 } };

/**
 * The given `value` is only the first text. The state's value and setter come after the spread, so
 * the props cannot replace them and typing works in each sample.
 */
function Sample({ value: first = '12/03/2024', ...props }: Partial<CorvantaDateInputProps>) {
  const [value, setValue] = useState(first);
  return (
    <CorvantaDateInput
      accessibilityLabel="Date of birth"
      styles={defaultInputStyles}
      {...props}
      value={value}
      onChangeText={setValue}
    />
  );
}

export const specimens: Specimens = {
  filled: { Draw: () => <Sample /> },
  'with icon': { Draw: () => <Sample icon={information} /> },
  'in error': { Draw: () => <Sample value="12/" isError styles={tall} /> },
};

/*
 * Draws the labelled email field empty, filled, in error and with long German texts. Each sample
 * holds its own text, so it can be edited.
 */
import { useState } from 'react';
import type { ComponentProps } from 'react';

import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { TextInputWithErrorLabel } from './TextInputWithErrorLabel';

/**
 * Partial, because `Sample` supplies the required name itself.
 */
type SampleProps = Partial<ComponentProps<typeof TextInputWithErrorLabel>>;

/**
 * Turns the given `value` into the starting text. The spread lets a specimen replace the label,
 * while `value` and `onChangeText` come later and keep the field editable.
 */
function Sample({ value: first = '', ...props }: SampleProps) {
  const [value, setValue] = useState(first);
  return (
    <TextInputWithErrorLabel
      name="email"
      label="Email"
      keyboardType="email-address"
      {...props}
      value={value}
      onChangeText={setValue}
    />
  );
}

const draw = (props: SampleProps) => ({ Draw: () => <Sample {...props} /> });

export const specimens: Specimens = {
  empty: draw({}),
  filled: draw({ value: 'ada@example.com' }),
  'in error': draw({ value: 'ada@', isError: true, errorLabel: 'Enter a valid email address' }),
  'long German texts': draw({
    label: 'E-Mail-Adresse zur Bestätigung noch einmal eingeben',
    value: 'ada.lovelace-von-und-zu-greenwich@example.com',
    isError: true,
    errorLabel: 'Die beiden E-Mail-Adressen stimmen nicht überein. Bitte prüfen Sie beide.',
  }),
};

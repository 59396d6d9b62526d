/*
 * Draws the membership number field in its states for a page of specimens. A small wrapper keeps
 * the typed text, so that a specimen can be edited like a field in a form.
 */
import { useState } from 'react';

import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { CorvantaClubNumberInput } from './CorvantaClubNumberInput';
import type { CorvantaClubNumberInputProps } from './CorvantaClubNumberInput';

/**
 * `value` is only the starting text here. The state and its setter come after the spread props, so
 * no specimen can cut the field off from them.
 */
function Field({ value: first = '', ...props }: Partial<CorvantaClubNumberInputProps>) {
  const [value, setValue] = useState(first);
  return (
    <CorvantaClubNumberInput
      name="membershipNumber"
      label="Club Corvanta number"
      hint="You'll find it on the membership card"
      {...props}
      value={value}
      onChange={setValue}
    />
  );
}

export const specimens: Specimens = {
  empty: { Draw: () => <Field /> },
  filled: { Draw: () => <Field value="12345678" /> },
  disabled: { Draw: () => <Field value="12345678" isDisabled /> },
  'in error': { Draw: () => <Field value="1234" isError errorLabel="Enter 8 digits" /> },
  'long German texts': {
    Draw: () => (
      <Field
        value="1234567890123456"
        label="Mitgliedsnummer des mitreisenden Club-Corvanta-Mitglieds"
        hint="Die Nummer steht auf der Vorderseite der Mitgliedskarte"
        isError
        errorLabel="Bitte geben Sie die Mitgliedsnummer ohne Leerzeichen und Bindestriche ein"
      />
    ),
  },
};

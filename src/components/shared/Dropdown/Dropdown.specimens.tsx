/*
 * Lists the states of the dropdown, among them the combination of disabled and in error, and long
 * German texts. Each entry draws a working field that keeps its own choice, so the states can also
 * be tried by hand.
 */
import { useState } from 'react';

import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { Dropdown } from './Dropdown';
import type { DropdownProps } from './Dropdown';

const documents = [
  { label: 'Passport', value: 'P' },
  { label: 'Identity card', value: 'I' },
  { label: 'Aufenthaltstitel für Familienangehörige von Unionsbürgern', value: 'R' },
];

/**
 * The given value is only the starting one. The state's value and setter come after the spread, so
 * no entry can cut the field off from its own state. The placeholder comes before it, so an
 * explicit undefined removes the default text.
 */
function Field({ value: first, ...props }: Partial<DropdownProps>) {
  const [value, setValue] = useState(first);
  return (
    <Dropdown
      testID="document"
      label="Travel document"
      items={documents}
      placeholder="Choose a document"
      {...props}
      value={value}
      onValueChange={setValue}
    />
  );
}

export const specimens: Specimens = {
  empty: { Draw: () => <Field>Take the document that you travel with</Field> },
  chosen: { Draw: () => <Field value="P" /> },
  'in error': { Draw: () => <Field error>Travel document is required</Field> },
  disabled: { Draw: () => <Field disabled /> },
  'disabled and in error': {
    Draw: () => (
      <Field value="I" disabled error>
        This document has expired
      </Field>
    ),
  },
  'without a placeholder': { Draw: () => <Field placeholder={undefined} /> },
  'long German texts': {
    Draw: () => (
      <Field value="R" label="Art des Reisedokuments der mitreisenden Person" error>
        Bitte wählen Sie das Reisedokument, das Sie an der Grenze vorzeigen werden
      </Field>
    ),
  },
};

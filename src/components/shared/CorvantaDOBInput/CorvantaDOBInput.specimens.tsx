/*
 * Draws the date of birth field in its states for a page of specimens. `draw` lays the props of a
 * specimen over common ones and returns the function that renders it.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { CorvantaDOBInput } from './CorvantaDOBInput';
import type { CorvantaDOBInputProps } from './CorvantaDOBInput';

/**
 * The handler can be empty, because the field keeps what is typed in its own state.
 */
const draw = (state: Partial<CorvantaDOBInputProps>) => () => (
  <CorvantaDOBInput name="birthday" label="Date of birth" onChange={() => {}} {...state} />
);

const stored = { day: '13', month: '05', year: '1978' };

export const specimens: Specimens = {
  empty: { Draw: draw({ hint: 'Example: 13 5 1978' }) },
  filled: { Draw: draw({ value: stored }) },
  disabled: { Draw: draw({ value: stored, isDisabled: true }) },
  'in error': {
    Draw: draw({
      value: { ...stored, day: '32' },
      isError: true,
      errorLabel: 'Date of birth is not a valid format',
    }),
  },
  'long German texts': {
    Draw: draw({
      label: 'Geburtsdatum der mitreisenden Person laut Reisedokument',
      isError: true,
      errorLabel: 'Bitte geben Sie das Geburtsdatum so an, wie es im Reisedokument steht',
    }),
  },
};

/*
 * Shows the code field empty, partly filled, complete, with an error and with fewer cells.
 */
import { useState } from 'react';

import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { CodeField } from './CodeField';
import type { CodeFieldProps } from './CodeField';

/**
 * The given `value` is only the initial one. `value` and `onChange` come after the spread props,
 * so the local state always wins and the field can be typed in.
 */
function Field({ value: first = '', ...props }: CodeFieldProps) {
  const [code, setCode] = useState(first);
  return <CodeField label="Security code" name="code" {...props} value={code} onChange={setCode} />;
}

export const specimens: Specimens = {
  empty: { Draw: () => <Field /> },
  begun: { Draw: () => <Field value="204" /> },
  complete: { Draw: () => <Field value="204816" /> },
  'in error': { Draw: () => <Field value="204" error="Enter the 6 digits of the code" /> },
  'of four cells': { Draw: () => <Field cellCount={4} value="20" /> },
};

/*
 * Tries out the code field inside a real form. `useController` connects the field to the form, the
 * schema supplies its error, and submitting shows the values in an alert.
 */
import { useController, useForm } from 'react-hook-form';
import { object, string } from 'yup';

import { Button, ButtonTypes } from '@/components/shared/Button';
import CodeField from '@/components/shared/CodeField';
import { checkWith, useSubmit } from '@/components/shared/form';
import { showAlert } from '@/platform/alerts';

/**
 * Trimming comes before the count: " 123456" passes, while "12345 " is left with five characters
 * and fails. An empty code fails with the same message.
 */
const schema = object({ code: string().defined().trim().length(6, 'Must be 6 characters') });

export function RebrandConfirmationCode() {
  // The first check happens when the field loses focus, not while the code is being typed.
  const form = useForm({
    mode: 'onBlur',
    defaultValues: { code: '' },
    resolver: checkWith(() => schema),
  });
  const { field, fieldState } = useController({ control: form.control, name: 'code' });
  const { submit } = useSubmit(form, values => showAlert('Security code', JSON.stringify(values)));

  return (
    <>
      <CodeField
        label="Security code"
        cellCount={6}
        name={field.name}
        value={field.value}
        onChange={field.onChange}
        onBlur={field.onBlur}
        error={fieldState.error?.message}
      />
      <Button text="Verify" variant={ButtonTypes.SECONDARY} onPressHandler={submit} />
    </>
  );
}

import { useController } from 'react-hook-form';
import type { Control, FieldPathByValue, FieldValues } from 'react-hook-form';

/** Ties a text field of either kit to its value in the form. */
export function useTextField<Values extends FieldValues>(
  control: Control<Values>,
  name: FieldPathByValue<Values, string>,
) {
  const { field, fieldState } = useController({ control, name });
  return {
    name,
    ref: field.ref,
    value: field.value as string,
    onChangeText: field.onChange,
    onBlur: field.onBlur,
    isError: fieldState.invalid,
    errorLabel: fieldState.error?.message,
  };
}

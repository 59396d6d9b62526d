import { useController } from 'react-hook-form';
import type { FieldPathByValue, FieldValues, UseFormReturn } from 'react-hook-form';

/** Ties a text field of either kit to its value in the form. */
export function useTextField<Values extends FieldValues>(
  { control, trigger }: Pick<UseFormReturn<Values>, 'control' | 'trigger'>,
  name: FieldPathByValue<Values, string>,
) {
  const { field, fieldState } = useController({ control, name });

  const changeText = (text: string) => {
    field.onChange(text);
    // A message that went only when the field is left would move the button under the finger.
    if (fieldState.invalid) void trigger(name);
  };

  return {
    name,
    ref: field.ref,
    value: field.value as string,
    onChangeText: changeText,
    onBlur: field.onBlur,
    isError: fieldState.invalid,
    errorLabel: fieldState.error?.message,
  };
}

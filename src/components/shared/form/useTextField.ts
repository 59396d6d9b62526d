import { useController } from 'react-hook-form';
import type { FieldPathByValue, FieldValues, UseFormReturn } from 'react-hook-form';

/** Connects a text field of either kit to its value in the form. */
export function useTextField<Values extends FieldValues>(
  { control, trigger }: Pick<UseFormReturn<Values>, 'control' | 'trigger'>,
  name: FieldPathByValue<Values, string>,
) {
  const { field, fieldState } = useController({ control, name });

  const changeText = (text: string) => {
    field.onChange(text);
    // Validates while typing once there is an error. If the error only went away on blur, the
    // button below would move just as it is pressed.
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

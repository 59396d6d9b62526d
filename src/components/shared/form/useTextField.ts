import { useController } from 'react-hook-form';
import type { FieldPathByValue, FieldValues, UseFormReturn } from 'react-hook-form';

export type TextForm<Values extends FieldValues> = Pick<
  UseFormReturn<Values>,
  'control' | 'getFieldState' | 'trigger'
>;

/**
 * Connects a text field of either kit to its value in the form. `counterpart` is a field that is
 * compared with this one, so its error may go when this one changes.
 */
export function useTextField<Values extends FieldValues>(
  { control, getFieldState, trigger }: TextForm<Values>,
  name: FieldPathByValue<Values, string>,
  counterpart?: FieldPathByValue<Values, string>,
) {
  const { field, fieldState } = useController({ control, name });

  const changeText = (text: string) => {
    field.onChange(text);
    // Validates while typing once there is an error. If the error only went away on blur, the
    // button below would move just as it is pressed.
    if (fieldState.invalid) void trigger(name);
    if (counterpart && getFieldState(counterpart).invalid) void trigger(counterpart);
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

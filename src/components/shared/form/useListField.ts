/*
 * Follows one form value through `useController` and hands it out as props, with the error's
 * message as children.
 */
import { useController } from 'react-hook-form';
import type { FieldPathByValue, FieldValues, UseFormReturn } from 'react-hook-form';

/** Connects a `Dropdown` to its value in the form. */
export function useListField<Values extends FieldValues>(
  { control, trigger }: Pick<UseFormReturn<Values>, 'control' | 'trigger'>,
  name: FieldPathByValue<Values, string>,
) {
  const { field, fieldState } = useController({ control, name });

  const choose = (value: string) => {
    field.onChange(value);
    // `trigger` judges what the form holds, so the value is written first. Without an error, a
    // choice starts no check here.
    if (fieldState.invalid) void trigger(name);
  };

  return {
    testID: name,
    ref: field.ref,
    value: field.value as string,
    onValueChange: choose,
    error: fieldState.invalid,
    children: fieldState.error?.message,
  };
}

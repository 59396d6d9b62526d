import { useController } from 'react-hook-form';
import type {
  FieldError,
  FieldPath,
  FieldPathByValue,
  FieldValues,
  PathValue,
  UseFormReturn,
} from 'react-hook-form';

export type GroupForm<Values extends FieldValues> = Pick<
  UseFormReturn<Values>,
  'control' | 'getValues' | 'register' | 'setValue' | 'trigger'
>;

/**
 * A field whose value has several parts. It is validated as a whole when any part is left, and while
 * typing as soon as the field asks for it: otherwise the first digit would already be an error.
 */
export function useGroupField<Values extends FieldValues, Group extends Record<string, string>>(
  { control, getValues, register, setValue, trigger }: GroupForm<Values>,
  name: FieldPathByValue<Values, Group>,
  parts: readonly (string & keyof Group)[],
) {
  const { field, fieldState } = useController({ control, name });
  // The form drops the errors of parts that it doesn't know.
  for (const part of parts) register(`${name}.${part}` as FieldPath<Values>);

  const errors = (fieldState.error ?? {}) as Partial<Record<string, FieldError>>;
  const firstError = [...parts.map(part => errors[part]), ...Object.values(errors)].find(
    error => error?.message,
  );

  return {
    /** Whatever else the group holds, such as a date to compare with, stays. */
    change: (value: Group) =>
      setValue(name, { ...getValues(name), ...value } as PathValue<Values, typeof name>, {
        shouldDirty: true,
      }),
    validate: () => void trigger(name),
    props: {
      name,
      ref: field.ref,
      value: field.value as Group,
      onBlur: () => void trigger(name),
      isError: fieldState.invalid,
      errorLabel: firstError?.message,
    },
  };
}

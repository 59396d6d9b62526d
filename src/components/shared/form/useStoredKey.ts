import { useState } from 'react';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';

/**
 * The key of a field that reads its value only when it is first drawn. It changes with the stored
 * value, unless the traveller has changed the field, who may still be typing.
 */
export function useStoredKey<Values extends FieldValues>(
  { formState, getFieldState }: UseFormReturn<Values>,
  name: Path<Values>,
): number {
  const stored = JSON.stringify(formState.defaultValues?.[name]);
  const [drawn, setDrawn] = useState({ stored, key: 0 });
  if (drawn.stored !== stored) {
    setDrawn({ stored, key: getFieldState(name).isDirty ? drawn.key : drawn.key + 1 });
  }
  return drawn.key;
}

import { useRef } from 'react';
import { useFormState } from 'react-hook-form';
import type {
  FieldValues,
  SubmitErrorHandler,
  SubmitHandler,
  UseFormReturn,
} from 'react-hook-form';

/**
 * Sends a form once: it stays busy until `onSubmit` has settled, and further presses do nothing
 * until then. `onSubmit` catches the failures that it expects; others are rejected promises.
 */
export function useSubmit<Values extends FieldValues, Context, Valid>(
  {
    control,
    handleSubmit,
  }: Pick<UseFormReturn<Values, Context, Valid>, 'control' | 'handleSubmit'>,
  onSubmit: SubmitHandler<Valid>,
  onInvalid?: SubmitErrorHandler<Values>,
) {
  const { isSubmitting } = useFormState({ control });
  // The state is known at the next drawing only, and a double tap is faster than that.
  const isBusy = useRef(false);

  const send = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      await handleSubmit(onSubmit, onInvalid)();
    } finally {
      isBusy.current = false;
    }
  };

  return { submit: () => void send(), isSubmitting };
}

import { useRef } from 'react';
import { useFormState } from 'react-hook-form';
import type {
  FieldValues,
  SubmitErrorHandler,
  SubmitHandler,
  UseFormReturn,
} from 'react-hook-form';

import { closeKeyboard } from '@/platform/keyboard';

/**
 * Submits a form once: it is busy until `onSubmit` has settled, and further presses do nothing
 * until then. The keyboard closes, since it would cover the outcome. `onSubmit` must catch the failures it expects.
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
  // `isSubmitting` only changes with the next render, which is too late for a double tap.
  const isBusy = useRef(false);

  const send = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      await handleSubmit(values => {
        closeKeyboard();
        return onSubmit(values);
      }, onInvalid)();
    } finally {
      isBusy.current = false;
    }
  };

  return { submit: () => void send(), isSubmitting };
}

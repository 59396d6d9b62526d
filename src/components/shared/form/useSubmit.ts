import { useRef, useState } from 'react';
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
  { handleSubmit }: Pick<UseFormReturn<Values, Context, Valid>, 'handleSubmit'>,
  onSubmit: SubmitHandler<Valid>,
  onInvalid?: SubmitErrorHandler<Values>,
) {
  // The form's own state ends early if the record that it follows changes meanwhile.
  const [isSubmitting, setIsSubmitting] = useState(false);
  // `isSubmitting` only changes with the next render, which is too late for a double tap.
  const isBusy = useRef(false);

  const send = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsSubmitting(true);
    try {
      await handleSubmit(values => {
        closeKeyboard();
        return onSubmit(values);
      }, onInvalid)();
    } finally {
      isBusy.current = false;
      setIsSubmitting(false);
    }
  };

  return { submit: () => void send(), isSubmitting };
}

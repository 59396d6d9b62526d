import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-hook-form';
import type { DefaultValues, FieldValues, UseFormProps } from 'react-hook-form';

/**
 * The form of a sheet, for the component around it: what stands in a sheet is gone while a
 * notification's screen covers it. Starts anew each time the sheet opens.
 */
export function useSheetForm<Values extends FieldValues, Context, Valid>(
  isVisible: boolean,
  options: UseFormProps<Values, Context, Valid> & { defaultValues: DefaultValues<Values> },
) {
  const form = useForm(options);
  const startAnew = useEffectEvent(() => form.reset(options.defaultValues as Values));
  useEffect(() => {
    if (isVisible) startAnew();
  }, [isVisible]);
  return form;
}

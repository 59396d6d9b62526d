import type { FieldPathByValue, FieldValues } from 'react-hook-form';

import { handleSingleDigit } from '@/components/shared/CorvantaDOBInput';
import type { DateParts } from '@/components/shared/CorvantaDOBInput';

import { useGroupField } from './useGroupField';
import type { GroupForm } from './useGroupField';

/** Connects a `CorvantaDOBInput` to its three parts in the form. */
export function useDateField<Values extends FieldValues>(
  form: GroupForm<Values>,
  name: FieldPathByValue<Values, DateParts>,
) {
  const { change, validate, props } = useGroupField<Values, DateParts>(form, name, [
    'day',
    'month',
    'year',
  ]);

  return {
    ...props,
    onChange: ({ day, month, year }: DateParts) => {
      // The field itself pads a single digit only once it is left, which may be after "Save".
      const date = { day: handleSingleDigit(day), month: handleSingleDigit(month), year };
      change(date);
      if (isFullyTyped(date)) validate();
    },
  };
}

const isFullyTyped = ({ day, month, year }: DateParts) =>
  day.length === 2 && month.length === 2 && year.length === 4;

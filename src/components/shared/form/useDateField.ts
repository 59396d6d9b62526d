import { useRef } from 'react';
import type { FieldPathByValue, FieldValues } from 'react-hook-form';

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
  const wasLeft = useRef(false);

  return {
    ...props,
    onChange: (date: DateParts) => {
      change(date);
      // A single digit is padded just after its part was left and validated.
      if (isFullyTyped(date) || wasLeft.current) validate();
    },
    onBlur: () => {
      wasLeft.current = true;
      props.onBlur();
    },
  };
}

const isFullyTyped = ({ day, month, year }: DateParts) =>
  day.length === 2 && month.length === 2 && year.length === 4;

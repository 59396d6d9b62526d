import { useRef } from 'react';
import type { FieldPathByValue, FieldValues } from 'react-hook-form';

import type { PhoneNumber } from '@/components/shared/CorvantaPhoneInput';

import { useGroupField } from './useGroupField';
import type { GroupForm } from './useGroupField';

/**
 * Connects a `CorvantaPhoneInput` to its number in the form. A stored number stays as it is until
 * the traveller changes it, also when the field shows another dial code because it doesn't know the
 * stored one.
 */
export function usePhoneField<Values extends FieldValues>(
  form: GroupForm<Values>,
  name: FieldPathByValue<Values, PhoneNumber>,
) {
  const { change, validate, props } = useGroupField<Values, PhoneNumber>(form, name, [
    'number',
    'countryCode',
  ]);
  const firstReport = useRef<PhoneNumber>(undefined);
  const isChanged = useRef(false);

  return {
    ...props,
    // With the dial code: iPhones don't know the name for a number without one.
    autoComplete: 'tel' as const,
    onChange: (phone: PhoneNumber) => {
      const { countryCode, number } = (firstReport.current ??= phone);
      isChanged.current ||= phone.countryCode !== countryCode || phone.number !== number;
      if (!isChanged.current) return;
      change(phone);
      if (props.isError) validate();
    },
  };
}

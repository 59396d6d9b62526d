import type { Resolver } from 'react-hook-form';
import type { AnyObjectSchema } from 'yup';

import { checkWith } from '@/components/shared/form';
import type { APIFormValues } from '@/data/passengerInformation/formValues';

/**
 * Checks a long form quickly enough for every letter, which only asks about its own field. The rules
 * are built with the first check, so that they don't hold up the opening form.
 */
export function checkAskedFields(getSchema: () => AnyObjectSchema): Resolver<APIFormValues> {
  let schema: AnyObjectSchema | undefined;
  return (values, context, options) => {
    schema ??= getSchema();
    const { names = [] } = options;
    // The parts of a group, such as a date, are compared with each other.
    const [group, ...others] = new Set(names.map(name => name.split('.')[0]));
    const isWhole = group === undefined || others.length > 0;
    return checkWith(isWhole ? schema : schema.pick([group]))(values, context, options);
  };
}

import type { Resolver } from 'react-hook-form';
import type { AnyObjectSchema } from 'yup';

import { checkWith } from '@/components/shared/form';
import type { APIFormValues } from '@/data/passengerInformation/formValues';

type Check = Resolver<APIFormValues>;

/**
 * Checks a long form quickly enough for every letter, which only asks about its own field. The rules
 * are built with the first check, so that they don't hold up the opening form.
 */
export function checkAskedFields(getSchema: () => AnyObjectSchema): Check {
  let schema: AnyObjectSchema | undefined;
  const getWhole = () => (schema ??= getSchema());
  const checkWhole = checkWith(getWhole) as Check;
  const checks = new Map<string, Check>();

  const getCheck = (field: string): Check => {
    const known = checks.get(field);
    if (known) return known;
    const check = checkWith((): AnyObjectSchema => getWhole().pick([field])) as Check;
    checks.set(field, check);
    return check;
  };

  return (values, context, options) => {
    const { names = [] } = options;
    // The parts of a group, such as a date, are compared with each other.
    const [field, ...others] = new Set(names.map(name => name.split('.')[0]));
    const check = field === undefined || others.length > 0 ? checkWhole : getCheck(field);
    return check(values, context, options);
  };
}

import { yupResolver } from '@hookform/resolvers/yup';
import type { FieldValues } from 'react-hook-form';
import type { AnyObject, ObjectSchema } from 'yup';

/** Nobody reads the stack traces of the errors, and writing them takes longer than the check itself. */
const makeResolver = <Values extends FieldValues, Defaults>(
  schema: ObjectSchema<Values, AnyObject, Defaults>,
) => yupResolver(schema, { disableStackTrace: true });

/**
 * The resolver of a form that a schema checks. The schema is built with the first check, since a form
 * is drawn much more often than it is checked.
 */
export function checkWith<Values extends FieldValues, Defaults>(
  getSchema: () => ObjectSchema<Values, AnyObject, Defaults>,
) {
  type Check = ReturnType<typeof makeResolver<Values, Defaults>>;
  let check: Check | undefined;
  const checkLazily: Check = (...asked) => {
    check ??= makeResolver(getSchema());
    return check(...asked);
  };
  return checkLazily;
}

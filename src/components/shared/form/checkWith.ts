import { yupResolver } from '@hookform/resolvers/yup';
import type { FieldValues } from 'react-hook-form';
import type { AnyObject, ObjectSchema } from 'yup';

/**
 * The resolver of a form that a schema checks. Nobody reads the stack traces of the errors, and
 * writing them at every letter takes longer than the check itself.
 */
export const checkWith = <Values extends FieldValues, Valid>(
  schema: ObjectSchema<Values, AnyObject, Valid>,
) => yupResolver(schema, { disableStackTrace: true });

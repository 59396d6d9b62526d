import type { FieldErrors } from 'react-hook-form';

type FieldError = { type?: unknown; message?: string };
/** A failed field, or the failed fields of a group under their names. */
type Entry = FieldError | Record<string, FieldError | undefined>;

const isFieldError = (entry: Entry): entry is FieldError => typeof entry.type === 'string';

const getEntries = (errors: FieldErrors) =>
  Object.entries(errors as Record<string, Entry | undefined>).flatMap(([name, entry]) =>
    entry ? { name, entry } : [],
  );

const describeRule = (name: string, { type }: FieldError) => `${name}.${String(type)}`;

/** Each failed field with the rule that it broke. */
export const getFormValidationErrors = (errors: FieldErrors): string =>
  getEntries(errors)
    .flatMap(({ name, entry }) =>
      isFieldError(entry)
        ? describeRule(name, entry)
        : Object.entries(entry).flatMap(([field, error]) =>
            error ? describeRule(`${name}.${field}`, error) : [],
          ),
    )
    .join(';');

/** The messages that the traveller reads; a group shows only its first. */
export const getFormValidationErrorMessages = (errors: FieldErrors): string =>
  getEntries(errors)
    .map(({ entry }) => (isFieldError(entry) ? entry : Object.values(entry)[0]))
    .flatMap(error => (error ? (error.message ?? '') : []))
    .join(',');

import type { FieldErrors } from 'react-hook-form';

type FieldError = { type?: unknown; message?: string };
/** An invalid field, or a group's invalid fields by name. */
type Entry = FieldError | Record<string, FieldError | undefined>;

const isFieldError = (entry: Entry): entry is FieldError => typeof entry.type === 'string';

const getEntries = (errors: FieldErrors) =>
  Object.entries(errors as Record<string, Entry | undefined>).flatMap(([name, entry]) =>
    entry ? { name, entry } : [],
  );

const describeRule = (name: string, { type }: FieldError) => `${name}.${String(type)}`;

/** Each invalid field with the rule it breaks. */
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

/** The messages shown to the traveller. Of a group only the first is shown. */
export const getFormValidationErrorMessages = (errors: FieldErrors): string =>
  getEntries(errors)
    .map(({ entry }) => (isFieldError(entry) ? entry : Object.values(entry)[0]))
    .flatMap(error => (error ? (error.message ?? '') : []))
    .join(',');

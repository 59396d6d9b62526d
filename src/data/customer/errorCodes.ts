/**
 * Digs the error codes out of whatever a request returned: a bare list of errors, or an object
 * whose `errors` leads to one. Other values count as no errors.
 */
type ServiceError = { extensions?: { code?: unknown } };

const listErrors = (errorOrErrors: unknown): ServiceError[] => {
  if (Array.isArray(errorOrErrors)) return errorOrErrors as ServiceError[];
  const isRecord = typeof errorOrErrors === 'object' && errorOrErrors !== null;
  // `new Error('x')` has no `errors`, so it gives an empty list and in the end undefined.
  return isRecord && 'errors' in errorOrErrors ? listErrors(errorOrErrors.errors) : [];
};

const isCode = (code: unknown): code is string => typeof code === 'string' && code !== '';

/** The error codes of a response; undefined if there are none. */
export function updateUserErrorCodes(errorOrErrors?: unknown): string[] | undefined {
  const codes = listErrors(errorOrErrors)
    .map(({ extensions }) => extensions?.code)
    .filter(isCode);
  return codes.length > 0 ? codes : undefined;
}

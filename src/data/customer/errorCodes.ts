type ServiceError = { extensions?: { code?: unknown } };

const listErrors = (errorOrErrors: unknown): ServiceError[] => {
  if (Array.isArray(errorOrErrors)) return errorOrErrors as ServiceError[];
  const isRecord = typeof errorOrErrors === 'object' && errorOrErrors !== null;
  return isRecord && 'errors' in errorOrErrors ? listErrors(errorOrErrors.errors) : [];
};

const isCode = (code: unknown): code is string => typeof code === 'string' && code !== '';

/** What the service's errors say of its answer; undefined when they say nothing. */
export function updateUserErrorCodes(errorOrErrors?: unknown): string[] | undefined {
  const codes = listErrors(errorOrErrors)
    .map(({ extensions }) => extensions?.code)
    .filter(isCode);
  return codes.length > 0 ? codes : undefined;
}

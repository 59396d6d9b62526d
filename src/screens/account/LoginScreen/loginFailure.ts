/*
 * Maps whatever a sign-in throws to a sheet for a new password or a translated message. GraphQL
 * errors are sorted out first, then errors of unknown shape, then the codes that call for a new
 * password.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { COGNITO_EXCEPTIONS, getCognitoErrorMessageKey, isCognitoError } from '@/data/identity';
import type { TranslationKey } from '@/localisation';

type LoginFailure =
  /** The traveller has to set a new password. */
  { kind: 'resetPassword' } | { kind: 'message'; text: TranslationKey; offersNewPassword: boolean };

const NEW_PASSWORD_CODES: readonly string[] = [
  COGNITO_EXCEPTIONS.PASSWORD_RESET_REQUIRED_EXCEPTION,
  COGNITO_EXCEPTIONS.USER_NOT_CONFIRMED_EXCEPTION,
  COGNITO_EXCEPTIONS.RESET_REQUIRED,
];

const message = (text: TranslationKey, offersNewPassword = false): LoginFailure => ({
  kind: 'message',
  text,
  offersNewPassword,
});

/**
 * Only the first error counts, and a code that isn't a string is treated as missing.
 */
const readCode = (error: CombinedGraphQLErrors): string | undefined => {
  const code = error.errors[0]?.extensions?.code;
  return typeof code === 'string' ? code : undefined;
};

/** How a failed sign-in is shown to the traveller. */
export function getLoginFailure(error: unknown): LoginFailure {
  if (CombinedGraphQLErrors.is(error)) {
    return message(getCognitoErrorMessageKey({ code: readCode(error), message: error.message }));
  }
  if (!isCognitoError(error)) return message('cognito.error.serviceError');
  if (NEW_PASSWORD_CODES.includes(error.code)) return { kind: 'resetPassword' };
  // The code can't tell a wrong password from too many attempts, so the exact message text decides
  // whether the link is offered.
  return message(
    getCognitoErrorMessageKey(error),
    error.message === COGNITO_EXCEPTIONS.ATTEMPT_LIMIT_EXCEEDED_MESSAGE,
  );
}

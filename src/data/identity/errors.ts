import type { TranslationKey } from '@/localisation';
import { NETWORK_ERROR_CODE } from '@/platform/identityPool';

/** The pool's error codes, and two that the sign-in form adds. */
export const COGNITO_EXCEPTIONS = {
  USER_NOT_FOUND_EXCEPTION: 'UserNotFoundException',
  CODE_MISMATCH_EXCEPTION: 'CodeMismatchException',
  EXPIRED_CODE_EXCEPTION: 'ExpiredCodeException',
  /** Identified by its message, since the code is the same as for a wrong password. */
  ATTEMPT_LIMIT_EXCEEDED_MESSAGE: 'Password attempts exceeded',
  LIMIT_EXCEEDED_EXCEPTION: 'LimitExceededException',
  USER_NAME_EXISTS_EXCEPTION: 'UsernameExistsException',
  /** The new e-mail address belongs to another account. */
  ALIAS_EXISTS_EXCEPTION: 'AliasExistsException',
  NOT_AUTHORIZED_EXCEPTION: 'NotAuthorizedException',
  USER_NOT_CONFIRMED_EXCEPTION: 'UserNotConfirmedException',
  PASSWORD_RESET_REQUIRED_EXCEPTION: 'PasswordResetRequiredException',
  INVALID_PARAMETER_EXCEPTION: 'InvalidParameterException',
  INVALID_PASSWORD_EXCEPTION: 'InvalidPasswordException',
  CUSTOMER_PROFILE_MISMATCH_ERROR: 'CUSTOMER_PROFILE_MISMATCH_ERROR',
  RESET_REQUIRED: 'RESET_REQUIRED',
} as const;

type CognitoError = { code: string; message?: string };

export const isCognitoError = (error: unknown): error is CognitoError =>
  typeof error === 'object' && error !== null && 'code' in error;

export const isUnathorisedError = (error: unknown): boolean =>
  isCognitoError(error) && error.code === COGNITO_EXCEPTIONS.NOT_AUTHORIZED_EXCEPTION;

const REFUSALS: readonly string[] = [
  COGNITO_EXCEPTIONS.NOT_AUTHORIZED_EXCEPTION,
  COGNITO_EXCEPTIONS.USER_NOT_FOUND_EXCEPTION,
  COGNITO_EXCEPTIONS.PASSWORD_RESET_REQUIRED_EXCEPTION,
  COGNITO_EXCEPTIONS.USER_NOT_CONFIRMED_EXCEPTION,
];

/**
 * The pool refuses this customer. If it is busy or broken, or has locked the account for a while, that
 * says nothing about session or password.
 */
export const isRefusal = (error: unknown): boolean =>
  isCognitoError(error) &&
  REFUSALS.includes(error.code) &&
  error.message !== COGNITO_EXCEPTIONS.ATTEMPT_LIMIT_EXCEEDED_MESSAGE;

/** Until the address is confirmed, the pool doesn't look at the password. */
export const isPasswordRefused = (error: unknown): boolean =>
  isRefusal(error) &&
  (error as CognitoError).code !== COGNITO_EXCEPTIONS.USER_NOT_CONFIRMED_EXCEPTION;

/** There was no response, so nothing is known about session or password. */
export const isNetworkFailure = (error: unknown): boolean =>
  isCognitoError(error) && error.code === NETWORK_ERROR_CODE;

const messageKeys: Record<string, TranslationKey> = {
  [COGNITO_EXCEPTIONS.USER_NOT_FOUND_EXCEPTION]: 'cognito.error.loginInvalidEmailOrPassword',
  [COGNITO_EXCEPTIONS.NOT_AUTHORIZED_EXCEPTION]: 'cognito.error.loginInvalidEmailOrPassword',
  [COGNITO_EXCEPTIONS.LIMIT_EXCEEDED_EXCEPTION]: 'cognito.error.tooManyLoginAttemptsError',
  [COGNITO_EXCEPTIONS.USER_NAME_EXISTS_EXCEPTION]: 'cognito.error.userNameExists',
  [COGNITO_EXCEPTIONS.ALIAS_EXISTS_EXCEPTION]: 'resource.conflict',
  [COGNITO_EXCEPTIONS.INVALID_PASSWORD_EXCEPTION]: 'password.validation.failed',
  [COGNITO_EXCEPTIONS.CUSTOMER_PROFILE_MISMATCH_ERROR]: 'cognito.error.profileMismatch',
};

/** The text for a failed sign-in, registration or change of password. */
export function getCognitoErrorMessageKey(error?: {
  code?: string;
  message?: string;
}): TranslationKey {
  if (error?.message === COGNITO_EXCEPTIONS.ATTEMPT_LIMIT_EXCEEDED_MESSAGE) {
    return 'cognito.error.tooManyLoginAttemptsError';
  }
  return messageKeys[error?.code ?? ''] ?? 'cognito.error.serviceError';
}

/*
 * Holds the user pool's error answers, each a JSON body with the error's name under "__type" and a
 * message. They are built once while the module loads, and operations return the same object every
 * time, so an answer must not be modified after it is returned. A name alone doesn't tell errors
 * apart: "NotAuthorizedException" covers a wrong password, a locked account and both kinds of
 * refused token, which differ only in their message.
 */
import { json } from '../exchange';
import type { Answer } from '../exchange';

/** The pool's errors. The app checks their names, and in one case the text. */
export const refusals = {
  attemptsExceeded: refuse('NotAuthorizedException', 'Password attempts exceeded'),
  codeExpired: refuse(
    'ExpiredCodeException',
    'Invalid code provided, please request a code again.',
  ),
  codeMismatch: refuse(
    'CodeMismatchException',
    'Invalid verification code provided, please try again.',
  ),
  confirmedAlready: refuse('InvalidParameterException', 'User is already confirmed.'),
  emailTaken: refuse('AliasExistsException', 'An account with the email already exists.'),
  internalError: refuse('InternalErrorException', 'Something went wrong', 500),
  limitExceeded: refuse(
    'LimitExceededException',
    'Attempt limit exceeded, please try after some time.',
  ),
  noEmail: refuse('InvalidParameterException', 'Only the email can be changed.'),
  noVerifiedEmail: refuse(
    'InvalidParameterException',
    'Cannot reset password for the user as there is no registered/verified email or phone_number',
  ),
  notConfirmed: refuse('UserNotConfirmedException', 'User is not confirmed.'),
  passwordTooWeak: refuse('InvalidPasswordException', 'Password did not conform with policy'),
  resetRequired: refuse('PasswordResetRequiredException', 'Password reset required for the user'),
  tokenRefused: refuse('NotAuthorizedException', 'Access Token has been revoked'),
  renewalRefused: refuse('NotAuthorizedException', 'Refresh Token has expired'),
  userExists: refuse('UsernameExistsException', 'User already exists'),
  userNotFound: refuse('UserNotFoundException', 'User does not exist.'),
  wrongPassword: refuse('NotAuthorizedException', 'Incorrect username or password.'),
};

/**
 * Has to stay a function declaration, since the table above calls it before this line is reached.
 * The status is 400 unless given, as with the 500 of internalError.
 */
function refuse(name: string, message: string, status = 400): Answer {
  return json({ __type: name, message }, status);
}

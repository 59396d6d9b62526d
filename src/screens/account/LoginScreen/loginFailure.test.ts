/*
 * Checks in one table how each kind of sign-in error turns into a message or a request for a new
 * password. Small helpers build the two shapes of error, one with a `code` of its own and one with
 * a list of GraphQL errors, and the results to expect.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { getLoginFailure } from './loginFailure';

const refusal = (code: string, message = '') => Object.assign(new Error(message), { code });
const answerWith = (...codes: string[]) =>
  new CombinedGraphQLErrors({
    errors: codes.map(code => ({ message: 'x', extensions: { code } })),
  });

const resetPassword = { kind: 'resetPassword' };
const message = (text: string, offersNewPassword = false) => ({
  kind: 'message',
  text,
  offersNewPassword,
});
const tooManyAttempts = 'cognito.error.tooManyLoginAttemptsError';
const wrongPassword = 'cognito.error.loginInvalidEmailOrPassword';

// The first and third rows have the same code, and only the message text makes the difference. In
// the last row 'OTHER' comes first, so the mismatch code behind it isn't seen.
test.each([
  [refusal('NotAuthorizedException', 'Password attempts exceeded'), message(tooManyAttempts, true)],
  [refusal('LimitExceededException'), message(tooManyAttempts)],
  [refusal('NotAuthorizedException'), message(wrongPassword)],
  [refusal('UserNotFoundException'), message(wrongPassword)],
  [refusal('PasswordResetRequiredException'), resetPassword],
  [refusal('UserNotConfirmedException'), resetPassword],
  [refusal('RESET_REQUIRED'), resetPassword],
  [refusal('NetworkError'), message('cognito.error.serviceError')],
  [new Error('no code'), message('cognito.error.serviceError')],
  [answerWith('CUSTOMER_PROFILE_MISMATCH_ERROR'), message('cognito.error.profileMismatch')],
  [answerWith('OTHER', 'CUSTOMER_PROFILE_MISMATCH_ERROR'), message('cognito.error.serviceError')],
])('%s is shown as %j', (error, failure) => {
  expect(getLoginFailure(error)).toEqual(failure);
});

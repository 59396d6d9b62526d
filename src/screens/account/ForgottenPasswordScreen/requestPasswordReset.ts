import { COGNITO_EXCEPTIONS, getCognitoUser, getUserPool, isCognitoError } from '@/data/identity';

const hasCode = (error: unknown, code: string) => isCognitoError(error) && error.code === code;

/** Whoever asks must not learn which addresses have an account, so an unknown one is no failure. */
export async function requestPasswordReset(email: string): Promise<void> {
  const user = getCognitoUser(email, getUserPool());
  try {
    await user.forgotPassword();
  } catch (error) {
    if (hasCode(error, COGNITO_EXCEPTIONS.USER_NOT_FOUND_EXCEPTION)) return;
    if (!hasCode(error, COGNITO_EXCEPTIONS.INVALID_PARAMETER_EXCEPTION)) throw error;
    // The address was never confirmed, and that comes before a new password.
    await user.resendConfirmationCode();
  }
}

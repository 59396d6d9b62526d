import { COGNITO_EXCEPTIONS, getCognitoUser, getUserPool, isCognitoError } from '@/data/identity';

const hasCode = (error: unknown, code: string) => isCognitoError(error) && error.code === code;

/**
 * An unknown address isn't an error, so that nobody can find out which addresses have an account.
 */
export async function requestPasswordReset(email: string): Promise<void> {
  const user = getCognitoUser(email, getUserPool());
  try {
    await user.forgotPassword();
  } catch (error) {
    if (hasCode(error, COGNITO_EXCEPTIONS.USER_NOT_FOUND_EXCEPTION)) return;
    if (!hasCode(error, COGNITO_EXCEPTIONS.INVALID_PARAMETER_EXCEPTION)) throw error;
    // The address was never confirmed, which has to happen before a new password can be set.
    await user.resendConfirmationCode();
  }
}

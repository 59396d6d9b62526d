export type { PoolUser, SessionTokens } from '@/platform/identityPool';
export { changePassword, confirmEmailChange, requestEmailChange, signUp } from './account';
export type { SignUpDetails } from './account';
export {
  deleteUserCredentials,
  getUserCredentials,
  setUserCredentials,
  updateCredentials,
} from './credentials';
export type { UserCredentials } from './credentials';
export { COGNITO_EXCEPTIONS, getCognitoErrorMessageKey, isCognitoError } from './errors';
export { getCognitoUser, getUserPool, setIdentityUserAgent } from './pool';
export {
  authenticateUser,
  findRefusal,
  forgetCustomer,
  getCognitoSession,
  getSessionTokens,
  getUserToken,
  logIn,
  logout,
  refreshSessionFromKeystore,
} from './session';

export { appendToUserAgent as setIdentityUserAgent } from '@/platform/identityPool';
export type { PoolUser, SessionTokens } from '@/platform/identityPool';
export { changePassword, signUp } from './account';
export type { SignUpDetails } from './account';
export {
  deleteUserCredentials,
  getUserCredentials,
  setUserCredentials,
  updatePassword,
} from './credentials';
export type { UserCredentials } from './credentials';
export {
  COGNITO_EXCEPTIONS,
  getCognitoErrorMessageKey,
  isCognitoError,
  isUnathorisedError,
} from './errors';
export { getCognitoUser, getUserPool } from './pool';
export {
  authenticateUser,
  getCognitoSession,
  getSessionTokens,
  getUserToken,
  logIn,
  logout,
  refreshSessionFromKeystore,
} from './session';

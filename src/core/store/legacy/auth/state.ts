/** The sign-in record of older versions. Today's customer is in `user.account`. */
export type LegacyAuthentication = { cid?: string; emailHash?: string; [field: string]: unknown };

export type AuthState = {
  authentication: LegacyAuthentication | null;
  error: string | null;
  errorCode: string | number | null;
  authenticating: boolean;
  revokeToken: unknown;
  hasRegistered: boolean;
  isRefreshingAuth: boolean;
  registrationError: string;
  registrationErrorCode: string | number | null;
  /**
   * Set only if there was an authentication when the sign-out failed. That authentication is gone
   * by then.
   */
  failedToLogout: boolean;
  hasRegisteredClubCorvanta: boolean;
};

/**
 * The reducer also builds its outcomes on this record, so a changed value here shows after logins,
 * refusals and sign-outs, not just at the first start.
 */
export const initialAuth: AuthState = {
  authentication: null,
  error: null,
  errorCode: null,
  authenticating: false,
  revokeToken: null,
  hasRegistered: false,
  isRefreshingAuth: false,
  registrationError: '',
  registrationErrorCode: '',
  failedToLogout: false,
  hasRegisteredClubCorvanta: false,
};

export type SessionTokens = { accessToken: string; idToken: string; refreshToken: string };

/** Storage for the client's record of who is signed in, and their tokens. */
export interface SessionNotes {
  getItem: (key: string) => string | null;
  setItem: (key: string, value: string) => void;
  removeItem: (key: string) => void;
  clear: () => void;
}

export interface PoolSettings {
  userPoolId: string;
  clientId: string;
  endpoint: string;
  /** Added to the user agent of every request. */
  userAgent: string;
  notes: SessionNotes;
}

/** Each of these rejects with the pool's own error, which has a `code`. */
export interface PoolUser {
  /** Signs in and stores the session. */
  authenticate: (password: string) => Promise<SessionTokens>;
  /**
   * Returns the stored session, renewed if it has expired. A session that was refused stays stored.
   */
  getSession: () => Promise<SessionTokens>;
  /** Call `getSession` on the same user object first. */
  changePassword: (currentPassword: string, password: string) => Promise<void>;
  /** Sends a code for resetting the password. */
  forgotPassword: () => Promise<void>;
  /** Sends the confirmation code of a new account again. */
  resendConfirmationCode: () => Promise<void>;
  /** A new e-mail address only applies once its code was verified. Call `getSession` first. */
  updateAttributes: (attributes: PoolAttribute[]) => Promise<void>;
  /** Call `getSession` first. */
  verifyAttribute: (name: string, code: string) => Promise<void>;
}

export type PoolAttribute = { Name: string; Value: string };

export interface UserPool {
  /** The customer stored as signed in. */
  getCurrentUser: () => PoolUser | undefined;
  getUser: (name: string) => PoolUser;
  /** Deletes the stored session. */
  forgetSession: () => void;
  /** Undefined if the pool returns neither an error nor a result. */
  signUp: (
    name: string,
    password: string,
    attributes: PoolAttribute[],
  ) => Promise<PoolUser | undefined>;
}

/** The error code if the pool didn't respond. */
export const NETWORK_ERROR_CODE = 'NetworkError';

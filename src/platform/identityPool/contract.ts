export type SessionTokens = { accessToken: string; idToken: string; refreshToken: string };

/** Where the client notes who is signed in, and with which tokens. */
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
  notes: SessionNotes;
}

/** Each of these fails with the pool's own error, which has a `code`. */
export interface PoolUser {
  /** Signs in, and notes the session. */
  authenticate: (password: string) => Promise<SessionTokens>;
  /** The noted session, renewed when it has expired. A refused one stays noted. */
  getSession: () => Promise<SessionTokens>;
  /** Needs a session that `getSession` has given on the same handle. */
  changePassword: (currentPassword: string, password: string) => Promise<void>;
  /** Sends the customer a code for a new password. */
  forgotPassword: () => Promise<void>;
  /** Sends the code again that confirms a new account. */
  resendConfirmationCode: () => Promise<void>;
}

export type SignUpAttribute = { Name: string; Value: string };

export interface UserPool {
  /** Whoever is noted as signed in. */
  getCurrentUser: () => PoolUser | undefined;
  getUser: (name: string) => PoolUser;
  /** Drops what was noted of this session. */
  forgetSession: () => void;
  /** Undefined when the pool answers with neither error nor result. */
  signUp: (
    name: string,
    password: string,
    attributes: SignUpAttribute[],
  ) => Promise<PoolUser | undefined>;
}

/** The code of an error that means: no answer of the pool arrived. */
export const NETWORK_ERROR_CODE = 'NetworkError';

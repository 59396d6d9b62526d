/** A session cookie: it has no expiry date. */
export type SessionCookie = { name: string; value: string; domain: string };

/** The cookies of web pages opened inside the app. */
export interface Cookies {
  /** `site` is the address they belong to. Resolves when all are set. */
  set: (site: string, cookies: readonly SessionCookie[]) => Promise<void>;
  /** Includes those set by the pages. */
  removeSession: () => Promise<void>;
}

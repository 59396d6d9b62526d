/** Without an end of its own, so it goes with the session. */
export type SessionCookie = { name: string; value: string; domain: string };

/** The cookies that pages inside the app see. */
export interface Cookies {
  /** `site` is the address of the site they belong to. Settles when all of them stand. */
  set: (site: string, cookies: readonly SessionCookie[]) => Promise<void>;
  /** Also those that the pages have set. */
  removeSession: () => Promise<void>;
}

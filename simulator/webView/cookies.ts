import type { SessionCookie } from '@/platform/cookies/contract';

/** The cookies of this browser's web views, by name. */
export const makeCookieJar = () => new Map<string, SessionCookie>();

/** The cookies for a page. A domain with a leading dot includes all its hosts. */
export const cookiesFor = (host: string, jar: Iterable<SessionCookie>): string =>
  [...jar]
    .filter(({ domain }) => `.${host}`.endsWith(domain))
    .map(({ name, value }) => `${name}=${value}`)
    .join('; ');

export const readCookie = (header: string | undefined, name: string): string | undefined =>
  header
    ?.split('; ')
    .find(cookie => cookie.startsWith(`${name}=`))
    ?.slice(name.length + 1);

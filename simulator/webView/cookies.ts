import type { SessionCookie } from '@/platform/cookies/contract';

/** The cookies of this browser's web views, by their names. */
export const makeCookieJar = () => new Map<string, SessionCookie>();

/** Those that a page gets: a domain with a dot in front reaches all of its hosts. */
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

/*
 * Issues and checks signed JSON web tokens for the accounts of the user pool. issueTokens adds a
 * session to the account and signs its id, with the account's id and this run's id, into each
 * token. findOwner goes the other way: it checks signature and kind, then the expiry, then looks
 * for the account and its session. Both take the time from the world, so moving its clock forward
 * can expire tokens.
 */
import { createHmac, randomUUID } from 'node:crypto';

import { isRecord, readJson } from '../exchange';
import { days, hours, minutes } from '../samples/durations';
import type { World } from '../world';
import type { Account } from './accounts';

/** The same at each start, so that sample customers stay signed in. */
const SIGNING_KEY = 'simulator';

/** Tokens name the run that has issued them. Nothing is known of an earlier run's sessions. */
const RUN = randomUUID();

type Use = 'access' | 'id' | 'refresh';
type Claims = { sub: string; sid: string; run: string; exp: number };

const toText = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const sign = (text: string) => createHmac('sha256', SIGNING_KEY).update(text).digest('base64url');

/**
 * In milliseconds. Callers divide by 1000, since `exp` and `ExpiresIn` count seconds: an hour
 * becomes 3600.
 */
const getLifetime = (use: Use, world: World) => {
  if (use === 'refresh') return days(30);
  return world.settings.scenario === 'short-sessions' ? minutes(1) : hours(1);
};

function makeToken(use: Use, account: Account, sid: string, world: World): string {
  const iat = Math.floor(world.now().getTime() / 1000);
  const claims = {
    sub: account.id,
    sid,
    run: RUN,
    token_use: use,
    iat,
    exp: iat + getLifetime(use, world) / 1000,
    ...(use === 'id' && { email: account.email }),
  };
  const text = `${toText({ alg: 'HS256', typ: 'JWT' })}.${toText(claims)}`;
  return `${text}.${sign(text)}`;
}

/** Without a session this starts a new one, which includes a refresh token. */
export function issueTokens(account: Account, world: World, session?: string) {
  const sid = session ?? randomUUID();
  // Also done for a session that is passed in, which therefore counts as open afterwards.
  account.sessions.add(sid);
  return {
    AccessToken: makeToken('access', account, sid, world),
    IdToken: makeToken('id', account, sid, world),
    ...(!session && { RefreshToken: makeToken('refresh', account, sid, world) }),
    ExpiresIn: getLifetime('access', world) / 1000,
    TokenType: 'Bearer',
  };
}

function readClaims(token: string, use: Use): Claims | undefined {
  const [header = '', content = '', signature] = token.split('.');
  // With fewer than three parts the signature is undefined and never matches, so such a token ends
  // here, before its content is parsed.
  if (signature !== sign(`${header}.${content}`)) return undefined;
  const claims = readJson(Buffer.from(content, 'base64url').toString());
  return isRecord(claims) && claims.token_use === use ? (claims as Claims) : undefined;
}

/** The owner of a valid token. */
export function findOwner(
  token: string,
  use: Use,
  accounts: Iterable<Account>,
  world: World,
): { account: Account; session: string } | undefined {
  const claims = readClaims(token, use);
  if (!claims || claims.exp * 1000 <= world.now().getTime()) return undefined;
  const account = [...accounts].find(({ id }) => id === claims.sub);
  // Clearing an account's sessions thus ends this run's refresh tokens too.
  const isOpen = claims.run !== RUN || account?.sessions.has(claims.sid);
  return account && isOpen ? { account, session: claims.sid } : undefined;
}

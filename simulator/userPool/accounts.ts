import { randomInt, randomUUID } from 'node:crypto';

import type { Customer } from '@/data/customer/state';

import { SAMPLE_PASSWORD, sampleCustomers } from '../samples/customers';
import type { World } from '../world';
import { isPassword, makeVerifier } from './srp';
import type { Verifier } from './srp';

const POOL_NAME = 'Corvanta';

export type Account = {
  /** The pool's id for an e-mail address. It never changes. */
  id: string;
  email: string;
  customer: Customer;
  password: Verifier;
  isConfirmed: boolean;
  /** Whether a new password is required at the next sign-in. */
  needsReset: boolean;
  failedAttempts: number;
  lockedUntil: number;
  /** The last code sent to the address. */
  code?: { text: string; expiresAt: number };
  /** Active sessions. A token is valid as long as its session. */
  sessions: Set<string>;
};

export const ownerOf = ({ id }: Pick<Account, 'id'>) => `${POOL_NAME}${id}`;

export const knowsPassword = (account: Account, password: string) =>
  isPassword(ownerOf(account), password, account.password);

export function setPassword(account: Account, password: string): void {
  account.password = makeVerifier(ownerOf(account), password);
  account.needsReset = false;
  account.failedAttempts = 0;
}

export function openAccount(customer: Customer, password: string, isConfirmed: boolean): Account {
  const id = randomUUID();
  return {
    id,
    email: customer.email ?? '',
    customer,
    password: makeVerifier(ownerOf({ id }), password),
    isConfirmed,
    needsReset: false,
    failedAttempts: 0,
    lockedUntil: 0,
    sessions: new Set(),
  };
}

/** Codes and links are shown on the recorder page instead of being sent. */
export function sendCode(account: Account, subject: string, page: string, world: World): void {
  const text = String(randomInt(100_000, 1_000_000));
  account.code = { text, expiresAt: world.now().getTime() + 60 * 60_000 };
  const query = new URLSearchParams({ email: account.email, code: text });
  world.record({
    service: 'mail',
    name: subject,
    data: { to: account.email, code: text, link: `/_simulator/userPool/${page}?${query}` },
    at: world.now().getTime(),
  });
}

/** All accounts by address. The password verifiers are calculated when a world first needs them. */
export const makeAccounts = (): Map<string, Account> =>
  new Map(
    Object.values(sampleCustomers).map(customer => [
      customer.email,
      openAccount(structuredClone(customer), SAMPLE_PASSWORD, true),
    ]),
  );

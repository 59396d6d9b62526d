import { randomInt, randomUUID } from 'node:crypto';

import type { Customer } from '@/data/customer/state';

import { SAMPLE_PASSWORD, sampleCustomers } from '../samples/customers';
import type { World } from '../world';
import { isPassword, makeVerifier } from './srp';
import type { Verifier } from './srp';

const POOL_NAME = 'Corvanta';

export type Account = {
  /** The id that the pool gives an address; it never changes. */
  id: string;
  email: string;
  customer: Customer;
  password: Verifier;
  isConfirmed: boolean;
  /** The operator asks for a new password before the next sign-in. */
  needsReset: boolean;
  failedAttempts: number;
  lockedUntil: number;
  /** The last code that was sent to the address. */
  code?: { text: string; expiresAt: number };
  /** The sign-ins that are not over; a token lives with its own. */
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

/** A person reads the code, or follows the link, on the recorder page. */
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

/** The accounts by address. Everybody's verifier is made when the world first asks for accounts. */
export const makeAccounts = (): Map<string, Account> =>
  new Map(
    Object.values(sampleCustomers).map(customer => [
      customer.email,
      openAccount(structuredClone(customer), SAMPLE_PASSWORD, true),
    ]),
  );

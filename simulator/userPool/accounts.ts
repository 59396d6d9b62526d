import { randomInt, randomUUID } from 'node:crypto';

import type { Customer } from '@/data/customer/state';

import { SAMPLE_PASSWORD, sampleCustomers } from '../samples/customers';
import { hours } from '../samples/durations';
import type { World } from '../world';
import { isPassword, makeVerifier } from './srp';
import type { Verifier } from './srp';

const POOL_NAME = 'Corvanta';

export type Code = { text: string; expiresAt: number };

export type Account = {
  /** The pool's id for an e-mail address. It never changes, for sample customers not even at a restart. */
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
  code?: Code;
  /** The old address applies until the code sent to the new one was typed. */
  newEmail?: { address: string; code: Code };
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
  const id = customer.id ?? randomUUID();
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

const makeCode = (world: World): Code => ({
  text: String(randomInt(100_000, 1_000_000)),
  expiresAt: world.now().getTime() + hours(1),
});

/** Codes and links are shown on the recorder page instead of being sent. */
const mail = (subject: string, data: { to: string; code: string; link?: string }, world: World) =>
  world.record({ service: 'mail', name: subject, data, at: world.now().getTime() });

export function sendCode(account: Account, subject: string, page: string, world: World): void {
  account.code = makeCode(world);
  const { email } = account;
  const code = account.code.text;
  const query = new URLSearchParams({ email, code });
  mail(subject, { to: email, code, link: `/_simulator/userPool/${page}?${query}` }, world);
}

export function sendCodeToNewEmail(account: Account, address: string, world: World): void {
  const code = makeCode(world);
  account.newEmail = { address, code };
  mail('Confirm your new e-mail address', { to: address, code: code.text }, world);
}

/** All accounts by address. The password verifiers are calculated when a world first needs them. */
export const makeAccounts = (): Map<string, Account> =>
  new Map(
    Object.values(sampleCustomers).map(customer => [
      customer.email,
      openAccount(structuredClone(customer), SAMPLE_PASSWORD, true),
    ]),
  );

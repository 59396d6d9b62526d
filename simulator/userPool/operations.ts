/*
 * Answers the user pool's requests from a table of operations, which take unchecked fields and
 * return either JSON or a ready-made refusal. Accounts and pending sign-ins are kept in two maps
 * that belong to the world, keyed by e-mail address and by secret block. A password sign-in takes
 * two requests: InitiateAuth stores a check for the proof, and RespondToAuthChallenge uses it up
 * and issues tokens. Mailed codes also work in two steps, where one operation sends the code and
 * another compares and clears it.
 */
import { isRecord, json } from '../exchange';
import type { Answer } from '../exchange';
import { minutes } from '../samples/durations';
import type { World } from '../world';
import {
  knowsPassword,
  makeAccounts,
  openAccount,
  ownerOf,
  sendCode,
  sendCodeToNewEmail,
  setPassword,
} from './accounts';
import type { Account, Code } from './accounts';
import { aNewCustomer, readAttribute } from './newCustomer';
import { refusals } from './refusals';
import { challenge } from './srp';
import type { Challenge } from './srp';
import { findOwner, issueTokens } from './tokens';

/**
 * Counted across sign-ins until one succeeds, a new password is set or the account is locked.
 */
const MOST_ATTEMPTS = 5;
const SHORTEST_PASSWORD = 8;

type Fields = Record<string, unknown>;
type Operation = (fields: Fields, world: World) => Answer;

/**
 * Fields of the wrong type become empty values, so operations end in an ordinary refusal instead
 * of throwing.
 */
const text = (value: unknown): string => (typeof value === 'string' ? value : '');
const record = (value: unknown): Fields => (isRecord(value) ? value : {});

/**
 * Gives the same map for the same world each time, so changes to it last.
 */
export const accountsOf = (world: World) => world.part(makeAccounts);
/**
 * SignUp and UpdateUserAttributes store addresses in lower case, so the lookup must do the same.
 */
const findAccount = (name: unknown, world: World) =>
  accountsOf(world).get(text(name).toLowerCase());

/** Sign-ins that wait for the password proof, by their secret block. */
const makeChallenges = () => new Map<string, { account: Account; isProof: Challenge['isProof'] }>();

/**
 * Takes just the address, since a new one is reported before it belongs to the account.
 */
const delivery = ({ email }: Pick<Account, 'email'>) => ({
  CodeDeliveryDetails: { AttributeName: 'email', DeliveryMedium: 'EMAIL', Destination: email },
});

/**
 * Undefined means that the code is accepted. Expiry is checked first, so even the right text is
 * refused as expired after its hour. Callers clear the code themselves once it has served.
 */
function refuseCode(code: Code | undefined, given: unknown, world: World): Answer | undefined {
  if (!code || code.expiresAt < world.now().getTime()) return refusals.codeExpired;
  return code.text === text(given) ? undefined : refusals.codeMismatch;
}

const beginSignIn: Operation = (parameters, world) => {
  const account = findAccount(parameters.USERNAME, world);
  if (!account) return refusals.userNotFound;
  if (account.needsReset) return refusals.resetRequired;
  if (account.lockedUntil > world.now().getTime()) return refusals.attemptsExceeded;

  // There is no challenge if the app's public value isn't hexadecimal or is a multiple of N.
  const asked = challenge(ownerOf(account), account.password, text(parameters.SRP_A));
  if (!asked) return refusals.wrongPassword;
  // The next request brings back only the secret block, which has to lead to both the account and
  // the check.
  world.part(makeChallenges).set(asked.secretBlock, { account, isProof: asked.isProof });
  // The app needs the id for its proof, because the verifier was made from the pool's name and the
  // id, not from the address typed.
  return json({
    ChallengeName: 'PASSWORD_VERIFIER',
    ChallengeParameters: {
      SALT: asked.salt,
      SRP_B: asked.publicValue,
      SECRET_BLOCK: asked.secretBlock,
      USERNAME: account.id,
      USER_ID_FOR_SRP: account.id,
    },
  });
};

/**
 * Failures one to four are answered as a wrong password. The fifth locks sign-in for a minute and
 * sets the count back to 0, so five more attempts follow the lock.
 */
function countFailure(account: Account, world: World): Answer {
  account.failedAttempts += 1;
  if (account.failedAttempts < MOST_ATTEMPTS) return refusals.wrongPassword;
  account.failedAttempts = 0;
  account.lockedUntil = world.now().getTime() + minutes(1);
  return refusals.attemptsExceeded;
}

const renewSession: Operation = (parameters, world) => {
  const accounts = accountsOf(world).values();
  const owner = findOwner(text(parameters.REFRESH_TOKEN), 'refresh', accounts, world);
  if (!owner) return refusals.renewalRefused;
  // Passes on the session that was found, whereas a password sign-in passes none.
  return json({ AuthenticationResult: issueTokens(owner.account, world, owner.session) });
};

/** Wraps operations that need a signed-in customer. */
const signedIn =
  (work: (account: Account, fields: Fields, world: World) => Answer): Operation =>
  (fields, world) => {
    // The account comes from the token alone, whatever the other fields say.
    const owner = findOwner(text(fields.AccessToken), 'access', accountsOf(world).values(), world);
    return owner ? work(owner.account, fields, world) : refusals.tokenRefused;
  };

/** The pool's operations, by the names that its client uses. */
export const operations: Record<string, Operation> = {
  InitiateAuth: ({ AuthFlow, AuthParameters }, world) =>
    (AuthFlow === 'REFRESH_TOKEN_AUTH' ? renewSession : beginSignIn)(record(AuthParameters), world),

  RespondToAuthChallenge: ({ ChallengeResponses }, world) => {
    const given = record(ChallengeResponses);
    const block = text(given.PASSWORD_CLAIM_SECRET_BLOCK);
    const waiting = world.part(makeChallenges).get(block);
    // Removed before the proof is checked, so a secret block serves for one attempt. After a wrong
    // proof the app must start again with InitiateAuth.
    world.part(makeChallenges).delete(block);
    if (!waiting) return refusals.wrongPassword;

    const { account, isProof } = waiting;
    if (!isProof(text(given.PASSWORD_CLAIM_SIGNATURE), text(given.TIMESTAMP))) {
      return countFailure(account, world);
    }
    // Comes after the proof, so that a wrong password is reported as such for unconfirmed accounts
    // too.
    if (!account.isConfirmed) return refusals.notConfirmed;
    account.failedAttempts = 0;
    return json({ ChallengeParameters: {}, AuthenticationResult: issueTokens(account, world) });
  },

  SignUp: ({ Username, Password, UserAttributes }, world) => {
    const email = text(Username).toLowerCase();
    if (accountsOf(world).has(email)) return refusals.userExists;
    if (text(Password).length < SHORTEST_PASSWORD) return refusals.passwordTooWeak;

    const account = openAccount(aNewCustomer(email, UserAttributes), text(Password), false);
    // The address is taken from here on, even while unconfirmed. A second sign-up is refused, and
    // ResendConfirmationCode gives a new code.
    accountsOf(world).set(email, account);
    sendCode(account, 'Confirm your e-mail address', 'confirm', world);
    return json({ UserConfirmed: false, UserSub: account.id, ...delivery(account) });
  },

  ConfirmSignUp: ({ Username, ConfirmationCode }, world) => {
    const account = findAccount(Username, world);
    if (!account) return refusals.userNotFound;
    const refusal = refuseCode(account.code, ConfirmationCode, world);
    if (refusal) return refusal;
    // Without its code, the account refuses a repeated confirmation as expired.
    Object.assign(account, { isConfirmed: true, code: undefined });
    return json({});
  },

  ResendConfirmationCode: ({ Username }, world) => {
    const account = findAccount(Username, world);
    if (!account) return refusals.userNotFound;
    if (account.isConfirmed) return refusals.confirmedAlready;
    // Replaces the earlier code, which stops working.
    sendCode(account, 'Confirm your e-mail address', 'confirm', world);
    return json(delivery(account));
  },

  ForgotPassword: ({ Username }, world) => {
    const account = findAccount(Username, world);
    if (!account) return refusals.userNotFound;
    if (!account.isConfirmed) return refusals.noVerifiedEmail;
    sendCode(account, 'Choose a new password', 'reset', world);
    return json(delivery(account));
  },

  ConfirmForgotPassword: ({ Username, ConfirmationCode, Password }, world) => {
    const account = findAccount(Username, world);
    if (!account) return refusals.userNotFound;
    const refusal = refuseCode(account.code, ConfirmationCode, world);
    if (refusal) return refusal;
    // Checked before the code is cleared, so the same code can be used again with a longer
    // password.
    if (text(Password).length < SHORTEST_PASSWORD) return refusals.passwordTooWeak;
    // Also lifts the reset that AdminResetUserPassword requires.
    setPassword(account, text(Password));
    account.code = undefined;
    return json({});
  },

  ChangePassword: signedIn((account, { PreviousPassword, ProposedPassword }) => {
    if (!knowsPassword(account, text(PreviousPassword))) return refusals.wrongPassword;
    if (text(ProposedPassword).length < SHORTEST_PASSWORD) return refusals.passwordTooWeak;
    setPassword(account, text(ProposedPassword));
    return json({});
  }),

  /** The app only changes the address. */
  UpdateUserAttributes: signedIn((account, { UserAttributes }, world) => {
    const address = readAttribute(UserAttributes, 'email')?.toLowerCase();
    if (!address) return refusals.noEmail;
    const owner = findAccount(address, world);
    // The account's own address passes this check.
    if (owner && owner !== account) return refusals.emailTaken;
    sendCodeToNewEmail(account, address, world);
    return json(delivery({ email: address }));
  }),

  VerifyUserAttribute: signedIn((account, { Code: given }, world) => {
    const { newEmail } = account;
    const refusal = refuseCode(newEmail?.code, given, world);
    // A missing new address is already refused as expired by refuseCode. The second condition is
    // there for the types.
    if (refusal || !newEmail) return refusal ?? refusals.codeExpired;
    const accounts = accountsOf(world);
    // Checked again, since another account may have taken the address after the code was sent.
    if (accounts.has(newEmail.address)) return refusals.emailTaken;
    // The map's key and both copies of the address have to change together, or lookups and the
    // customer's data would disagree.
    accounts.delete(account.email);
    accounts.set(newEmail.address, account);
    account.email = newEmail.address;
    account.customer.email = newEmail.address;
    account.newEmail = undefined;
    return json({});
  }),

  /** Ends all sessions of the account, on all phones. */
  GlobalSignOut: signedIn(account => {
    // Access and refresh tokens end with their sessions.
    account.sessions.clear();
    return json({});
  }),

  /** Requires a new password, as the operator's staff can do. */
  AdminResetUserPassword: ({ Username }, world) => {
    const account = findAccount(Username, world);
    if (!account) return refusals.userNotFound;
    // Blocks new sign-ins until a password is set. Active sessions go on.
    account.needsReset = true;
    return json({});
  },
};

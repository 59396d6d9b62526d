import type { PoolUser, PoolAttribute } from '@/platform/identityPool';

import { COGNITO_EXCEPTIONS } from './errors';
import { getUserPool } from './pool';
import { findCurrentUser } from './session';

export type SignUpDetails = {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  marketingConsented: boolean;
};

const getSignUpAttributes = (
  { firstName, lastName, marketingConsented }: SignUpDetails,
  market: string,
  language: string,
): PoolAttribute[] => [
  { Name: 'given_name', Value: firstName },
  { Name: 'family_name', Value: lastName },
  { Name: 'custom:marketingConsented', Value: String(marketingConsented) },
  { Name: 'custom:market', Value: market },
  { Name: 'locale', Value: language },
];

export async function signUp(
  details: SignUpDetails,
  market: string,
  language: string,
): Promise<PoolUser> {
  const attributes = getSignUpAttributes(details, market, language);
  const user = await getUserPool().signUp(details.email, details.password, attributes);
  if (!user) throw new Error('Unknown error');
  return user;
}

/** The pool rejects the request without a valid session, so there is no point in sending it. */
const notSignedIn = () =>
  Object.assign(new Error('No current user'), {
    code: COGNITO_EXCEPTIONS.NOT_AUTHORIZED_EXCEPTION,
  });

export async function changePassword({
  currentPassword,
  password,
}: {
  currentPassword: string;
  password: string;
}): Promise<true> {
  const user = await findCurrentUser();
  if (!user) throw notSignedIn();
  // Renews an expired session. Without a session the change itself fails.
  await user.getSession().catch(() => undefined);
  await user.changePassword(currentPassword, password);
  return true;
}

/** Sends a code to the new address. The old one applies until that code is confirmed. */
export async function requestEmailChange(user: PoolUser, email: string): Promise<void> {
  await user.getSession();
  await user.updateAttributes([{ Name: 'email', Value: email }]);
}

export async function confirmEmailChange(user: PoolUser, code: string): Promise<void> {
  await user.getSession();
  await user.verifyAttribute('email', code);
}

/*
 * Runs both registration schemas on one acceptable account, with one field changed per row. The
 * expected value is the message that a customer would read, or undefined where the account is
 * accepted.
 */
import type { ValidationError } from 'yup';

import { i18n } from '@/localisation';

import { registerSchema, registerSchemaWithSymbol } from './registerSchema';

const complete = {
  firstName: 'Zoë',
  lastName: 'Ashgrove',
  email: 'zoe@example.com',
  emailConfirm: 'zoe@example.com',
  password: 'LanternHarbour42',
  ageConsent: true,
  marketingConsented: false,
};

/**
 * With abortEarly the error carries the text of a single rule. A row should therefore break one
 * rule only, or the message it gets depends on the order of the checks.
 */
const judge = (makeSchema: typeof registerSchema, change: object) =>
  makeSchema(i18n.t('registerScreen.errors'))
    .validate({ ...complete, ...change }, { abortEarly: true })
    .then(() => undefined)
    .catch((error: ValidationError) => error.message);

// 'Lantern4200' has 11 characters, one too few. The password with the leading space is long
// enough, so only the space can fail it.
test.each([
  [{}, undefined],
  [{ email: 'zoe@example.com ' }, undefined],
  [{ emailConfirm: 'zoe@example.com ' }, undefined],
  [{ firstName: 'Jean-Luc' }, "Sorry, we can't accept special characters"],
  [{ emailConfirm: '' }, 'Please confirm your email address.'],
  [{ emailConfirm: 'zoe@example.org' }, 'Your emails don’t match. Please try again.'],
  [{ password: 'Lantern4200' }, 'At least 12 characters long'],
  [{ password: ' LanternHarbour42' }, 'Sorry, you can’t include spaces in your password'],
  [{ ageConsent: false }, 'You need to be 16 or over to join Club Corvanta'],
])('an account with %j: %s', async (change, message) => {
  expect(await judge(registerSchema, change)).toBe(message);
});

// 'Lantern4' has exactly the 8 characters needed, so only the symbol is missing. 'Lantern-4'
// passes with 9, which the other schema would refuse as too short.
test.each([
  ['Lantern4', 'Please include a symbol.'],
  ['Lantern-4', undefined],
])('where symbols are asked for, "%s": %s', async (password, message) => {
  expect(await judge(registerSchemaWithSymbol, { password })).toBe(message);
});

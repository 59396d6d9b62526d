/*
 * Checks which message, if any, each sample of a new password gets from the schema.
 */
import type { ValidationError } from 'yup';

import { i18n } from '@/localisation';

import { changePasswordSchema } from './changePasswordSchema';

// "Lantern-420" has 11 characters and "Lantern-4200" has 12, the shortest length that passes.
// "420042004200" lacks both kinds of letters and gets the message of the lowercase rule, which
// comes first.
test.each([
  ['', 'Please enter a valid password'],
  ['Lantern-420', 'At least 12 characters long'],
  ['Lantern-4200', undefined],
  ['lantern-4200', 'Please include an uppercase character.'],
  ['420042004200', 'Please include a lowercase character.'],
  ['Lantern-Harbour', 'Please include a number.'],
  [' Lantern-4200', 'Sorry, you can’t include spaces in your password'],
  ['Lantern Harbour 42', undefined],
])('the new password "%s": %s', async (password, message) => {
  const schema = changePasswordSchema(i18n.t('changePasswordScreen.errors'));
  // Turns both outcomes into one value: undefined for a valid password, otherwise the message of
  // the error.
  const outcome = await schema
    .validate({ currentPassword: 'any', password })
    .then(() => undefined)
    .catch((error: ValidationError) => error.message);
  expect(outcome).toBe(message);
});

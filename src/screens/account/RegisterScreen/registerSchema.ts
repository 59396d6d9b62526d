/*
 * Builds the validation of the registration form in two variants that differ only in their
 * password rules. The shared builder takes those rules as a function and the error texts as an
 * argument, so a schema speaks the language of the messages it was made with.
 */
import { boolean, object, string } from 'yup';
import type { StringSchema } from 'yup';

import { personName } from '@/data/passengerInformation/fields';
import type { FormErrors } from '@/localisation';

type Messages = FormErrors['registerScreen.errors'];

const makeSchema = (
  messages: Messages,
  checkPassword: (password: StringSchema) => StringSchema,
) => {
  const { email, emailConfirm, password } = messages;

  return object({
    firstName: personName(messages.firstName),
    lastName: personName(messages.lastName),
    email: string().trim().required(email.enter).email(email.invalid),
    emailConfirm: string()
      .trim()
      .required(emailConfirm.enter)
      .email(email.invalid)
      // `oneOf` would be checked before the other rules, and call an empty field a mismatch.
      .test('matches', emailConfirm.mismatch, (address, { parent }) => address === parent.email),
    password: checkPassword(string().required(password.enter))
      .matches(/^\S.*\S$/, password.noWhitespace)
      .defined(),
    ageConsent: boolean().oneOf([true], messages.ageConsent.required).defined(),
    marketingConsented: boolean().defined(),
  });
};

/**
 * Adds to the rules already on the password, so the length set by the caller stays in force.
 */
const withLetters = (password: StringSchema, messages: Messages['password']) =>
  password
    .matches(/[a-z]/, messages.lowerCase)
    .matches(/[A-Z]/, messages.upperCase)
    .matches(/[0-9]/, messages.number);

export const registerSchema = (messages: Messages) =>
  makeSchema(messages, password =>
    withLetters(password.min(12, messages.password.twelveCharacters), messages.password),
  );

/** Shorter, but with a symbol. */
export const registerSchemaWithSymbol = (messages: Messages) =>
  makeSchema(messages, password =>
    withLetters(password.min(8, messages.password.eightCharacters), messages.password).matches(
      /[^A-Za-z0-9\s]/,
      messages.password.symbol,
    ),
  );

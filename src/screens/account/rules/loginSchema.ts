/*
 * Builds the sign-in form's rules: a trimmed, well-formed email and a password that isn't empty,
 * with the caller's error texts.
 */
import { object, string } from 'yup';

type ErrorTexts = { email: { enter: string; invalid: string }; password: { enter: string } };

export default function loginSchema(texts: ErrorTexts) {
  return object({
    email: string().trim().email(texts.email.invalid).required(texts.email.enter),
    password: string().required(texts.password.enter),
  });
}

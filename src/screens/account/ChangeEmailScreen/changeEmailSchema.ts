/*
 * Builds the checks for the address form and the code form from translated messages; address and
 * code are trimmed, the password is not.
 */
import { object, string } from 'yup';

import type { FormErrors } from '@/localisation';

type Messages = FormErrors['changeEmail.errors'];

const CODE_LENGTH = 6;

export const changeEmailSchema = ({ email, password }: Messages) =>
  object({
    email: string().trim().email(email.invalid).required(email.enter),
    password: string().required(password.enter),
  });

/**
 * A wrong length gives the same message as an empty field: " 12345 " is trimmed to five characters
 * and fails.
 */
export const confirmationSchema = ({ code }: Messages) =>
  object({ code: string().trim().required(code.enter).length(CODE_LENGTH, code.enter) });

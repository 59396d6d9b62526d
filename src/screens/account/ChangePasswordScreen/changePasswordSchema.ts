import { object, string } from 'yup';

import type { FormErrors } from '@/localisation';

/** The first broken rule gives the message. A blank inside a password is fine. */
export const changePasswordSchema = ({
  currentPassword,
  password,
}: FormErrors['changePasswordScreen.errors']) =>
  object({
    currentPassword: string().required(currentPassword.enter),
    password: string()
      .required(password.enter)
      .min(12, password.twelveCharacters)
      .matches(/[a-z]/, password.lowerCase)
      .matches(/[A-Z]/, password.upperCase)
      .matches(/[0-9]/, password.number)
      .matches(/^\S(.*\S)?$/, password.noWhitespace),
  });

import type { TextInputProps } from 'react-native';

import { townAutofill } from './townAutofill';

type Autofill = Pick<TextInputProps, 'autoComplete' | 'textContentType'>;

/**
 * What phones, browsers and password managers offer for each field of a person's own details. React
 * Native turns the names of `autoComplete` into each phone's own words.
 */
export const autofill = {
  firstName: { autoComplete: 'given-name' },
  lastName: { autoComplete: 'family-name' },
  street: { autoComplete: 'street-address' },
  postCode: { autoComplete: 'postal-code' },
  city: townAutofill,
  /** The address that an account is opened with, and with which it is entered. */
  username: { autoComplete: 'username' },
  email: { autoComplete: 'email' },
  currentPassword: { autoComplete: 'current-password' },
  newPassword: { autoComplete: 'new-password' },
  /** Somebody else's details must not be filled with the traveller's own. */
  somebodyElse: { autoComplete: 'off', textContentType: 'none' },
} satisfies Record<string, Autofill>;

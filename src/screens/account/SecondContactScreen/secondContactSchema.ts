import { object, string } from 'yup';

import type { FormErrors } from '@/localisation';

/** Either both or neither. Nothing is trimmed, since a phrase may begin with a blank. */
export const secondContactSchema = (messages: FormErrors['secondContact.errors']) =>
  object().shape(
    {
      name: string()
        .defined()
        .when('passphrase', {
          is: Boolean,
          then: name => name.required(messages.name.enter),
        }),
      passphrase: string()
        .defined()
        .when('name', {
          is: Boolean,
          then: passphrase => passphrase.required(messages.passphrase.enter),
        }),
    },
    [['name', 'passphrase']],
  );

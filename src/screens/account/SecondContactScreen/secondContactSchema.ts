import { object, string } from 'yup';

import type { FormErrors } from '@/localisation';

/** Either both or neither. Nothing is trimmed, since a phrase may begin with a blank. */
export const secondContactSchema = (messages: FormErrors['secondContact.errors']) =>
  object().shape(
    {
      name: string()
        .defined()
        .when('passphrase', ([passphrase], name) =>
          passphrase ? name.required(messages.name.enter) : name,
        ),
      passphrase: string()
        .defined()
        .when('name', ([name], passphrase) =>
          name ? passphrase.required(messages.passphrase.enter) : passphrase,
        ),
    },
    [['name', 'passphrase']],
  );

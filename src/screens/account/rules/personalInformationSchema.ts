/*
 * Builds the rules for the personal details form from the caller's messages, sharing the name,
 * birthday and phone rules with the passenger forms' data. The order of the phone rules counts: an
 * empty number fails the pattern first and reads as invalid, while a number that is missing
 * altogether gets the message of required.
 */
import { object, string } from 'yup';

import { birthdayFields, personName } from '@/data/passengerInformation/fields';
import { phoneRegex } from '@/data/passengerInformation/rules';
import type { FormErrors } from '@/localisation';

type Messages = FormErrors['personalInformation.errors'];

/** The first broken rule of a field gives its message. */
export const personalInformationSchema = (messages: Messages) =>
  object({
    firstName: personName(messages.firstName),
    lastName: personName(messages.lastName),
    nationality: string().required(messages.nationality.enter),
    dateOfBirth: object(birthdayFields(messages.dateOfBirth)),
    phoneNumber: object({
      countryCode: string().defined(),
      number: string()
        .matches(phoneRegex, messages.phoneNumber.invalid)
        .required(messages.phoneNumber.enter),
    }),
    address: string().required(messages.address.enter),
    city: string().required(messages.city.enter),
    postCode: string().required(messages.postCode.enter),
    country: string().required(messages.country.enter),
  });

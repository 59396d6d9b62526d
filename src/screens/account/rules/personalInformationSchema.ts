import { object, string } from 'yup';

import {
  dayRegex,
  monthRegex,
  nameRegex,
  phoneRegex,
  validateYear,
  yearRegex,
} from '@/data/passengerInformation/rules';
import type { FormErrors } from '@/localisation';

type Messages = FormErrors['personalInformation.errors'];

/** The first broken rule of a field gives its message. */
export const personalInformationSchema = (messages: Messages) => {
  const name = ({ enter, onlyLetters }: Messages['firstName']) =>
    string().trim().required(enter).matches(nameRegex, onlyLetters);
  const { enter, invalid } = messages.dateOfBirth;
  const datePart = (pattern: RegExp) => string().required(enter).matches(pattern, invalid);

  return object({
    firstName: name(messages.firstName),
    lastName: name(messages.lastName),
    nationality: string().required(messages.nationality.enter),
    dateOfBirth: object({
      day: datePart(dayRegex),
      month: datePart(monthRegex),
      year: datePart(yearRegex).test('year-is-not-in-future-or-before-1900', invalid, year =>
        validateYear(year),
      ),
    }),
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
};

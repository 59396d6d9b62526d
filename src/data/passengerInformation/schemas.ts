import { object, string } from 'yup';

import type { DateParts } from '@/components/shared/CorvantaDOBInput';
import type { FormErrors } from '@/localisation';

import type { APIFormValues } from './formValues';
import {
  checkMobileNumber,
  dayRegex,
  monthRegex,
  nameRegex,
  travelDocumentRegex,
  validateExpiryDate,
  validateYear,
  yearRegex,
} from './rules';

type Messages = FormErrors['advancePassengerInformationForm.errors'];

const name = ({ enter, onlyLetters }: Messages['firstName']) =>
  string().trim().required(enter).matches(nameRegex, onlyLetters);

const date = ({ enter, invalid }: Messages['dateOfBirth']) => ({
  day: string().required(enter).matches(dayRegex, invalid),
  month: string().required(enter).matches(monthRegex, invalid),
  year: string().required(enter).matches(yearRegex, invalid),
});

/** Required if the other name is filled in. The booking only takes infants with both names. */
const infantName = (otherName: 'firstName' | 'lastName', { enter }: Messages['firstName']) =>
  string()
    .trim()
    .test('required', enter, (name, { parent }) => {
      const infant = parent as APIFormValues['infant'];
      return Boolean(name) || !infant[otherName].trim();
    });

const contactDetails = ({ email, mobileNumber, firstName, lastName }: Messages) => ({
  email: string().email(email.invalid).required(email.enter),
  mobileNumber: object({
    number: string().test('check-phone-number', mobileNumber.invalid, checkMobileNumber),
  }),
  infant: object({
    firstName: infantName('lastName', firstName),
    lastName: infantName('firstName', lastName),
  }),
});

/** For the form with the travel document. */
export function advancedPersonalInformationSchema(messages: Messages) {
  const { dateOfBirth, expiryDate } = messages;
  const birthday = date(dateOfBirth);
  return object({
    firstName: name(messages.firstName),
    lastName: name(messages.lastName),
    nationality: string().required(messages.nationality.enter),
    ...contactDetails(messages),
    dateOfBirth: object({
      ...birthday,
      year: birthday.year.test('year-is-not-in-future-or-before-1900', dateOfBirth.invalid, year =>
        validateYear(year),
      ),
    }),
    expiryDate: object({
      ...date(expiryDate),
      lastTravelDate: string().test(
        'travel-date-not-greater-than-expiry-date',
        expiryDate.invalid,
        (lastTravelDate, { parent }) => {
          const { day, month, year } = parent as DateParts;
          return validateExpiryDate(`${year}-${month}-${day}`, lastTravelDate);
        },
      ),
    }),
    gender: string().required(messages.gender.enter),
    travelDocumentNumber: string()
      .required(messages.travelDocumentNumber.enter)
      .matches(travelDocumentRegex, messages.travelDocumentNumber.enter),
    travelDocumentType: string().required(messages.travelDocumentType.enter),
    travelDocumentIssuingCountry: string().required(messages.travelDocumentIssuingCountry.enter),
  });
}

/** For the form without the travel document. */
export const schemaWithoutAdvancedPersonalInformation = (messages: Messages) =>
  object(contactDetails(messages));

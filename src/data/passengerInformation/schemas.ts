/*
 * Builds the yup schemas that check a passenger form and tidy its values. Both start from
 * contactDetails; the longer one adds the person, the travel document and its expiry date.
 * Transforms such as trim run before the rules, so the rules judge the tidied text. Message texts
 * come in as an argument, which leaves the choice of language to the caller.
 */
import { object, string } from 'yup';

import type { DateParts } from '@/components/shared/CorvantaDOBInput';
import type { FormErrors } from '@/localisation';

import { birthdayFields, dateFields, personName } from './fields';
import type { APIFormValues } from './formValues';
import { checkMobileNumber, travelDocumentRegex, validateExpiryDate } from './rules';

/**
 * Tied to the localisation key, so a message missing there fails to compile here.
 */
type Messages = FormErrors['advancePassengerInformationForm.errors'];

/** Required if the other name is filled in. The booking only takes infants with both names. */
const infantName = (otherName: 'firstName' | 'lastName', { enter }: Messages['firstName']) =>
  string()
    .trim()
    .test('required', enter, (name, { parent }) => {
      // Both names empty passes, because the other one is blank too. An empty first name beside
      // 'Whitcombe' gives false || false and is refused. The other name must be a string, as trim
      // is called on it directly.
      const infant = parent as APIFormValues['infant'];
      return Boolean(name) || !infant[otherName].trim();
    });

/**
 * The number has no required rule, so whether an empty one passes is up to checkMobileNumber. Each
 * infant name is given the key of its opposite; swapping them would make a name check itself.
 */
const contactDetails = ({ email, mobileNumber, firstName, lastName }: Messages) => ({
  email: string().trim().email(email.invalid).required(email.enter),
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
  // One set of texts serves both the separate date parts and the comparison with the last journey,
  // whose error lands on expiryDate.lastTravelDate.
  const { expiryDate } = messages;
  return object({
    firstName: personName(messages.firstName),
    lastName: personName(messages.lastName),
    nationality: string().required(messages.nationality.enter),
    ...contactDetails(messages),
    dateOfBirth: object(birthdayFields(messages.dateOfBirth)),
    expiryDate: object({
      ...dateFields(expiryDate),
      lastTravelDate: string().test(
        'travel-date-not-greater-than-expiry-date',
        expiryDate.invalid,
        (lastTravelDate, { parent }) => {
          // The sibling parts are reached through parent, which is why lastTravelDate has to live
          // inside expiryDate. They are joined as typed, without padding: 2031, 05 and 13 give
          // '2031-05-13'.
          const { day, month, year } = parent as DateParts;
          return validateExpiryDate(`${year}-${month}-${day}`, lastTravelDate);
        },
      ),
    }),
    gender: string().required(messages.gender.enter),
    // Printed in groups on some documents.
    travelDocumentNumber: string()
      .transform((typed: string) => typed.replace(/[\s-]/g, ''))
      .required(messages.travelDocumentNumber.enter)
      .matches(travelDocumentRegex, messages.travelDocumentNumber.enter),
    travelDocumentType: string().required(messages.travelDocumentType.enter),
    travelDocumentIssuingCountry: string().required(messages.travelDocumentIssuingCountry.enter),
  });
}

/** For the form without the travel document. */
export const schemaWithoutAdvancedPersonalInformation = (messages: Messages) =>
  object(contactDetails(messages));

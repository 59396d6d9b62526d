/*
 * Checks the two yup schemas of the passenger form by the message texts they give. One complete
 * form, valid, is the base: each table row lays a small change over it, findErrors turns yup's
 * failures into a map from field path to message, and the row compares that map as a whole, so an
 * unexpected extra error fails too. The last two tests look at the values the schema hands back
 * instead of the errors.
 */
import { ValidationError } from 'yup';
import type { AnyObjectSchema } from 'yup';

import { i18n } from '@/localisation';

import {
  advancedPersonalInformationSchema,
  schemaWithoutAdvancedPersonalInformation,
} from './schemas';

/**
 * Fetched once, at load, so both schemas use the language set at that moment; the expected texts
 * further down are English.
 */
const messages = i18n.t('advancePassengerInformationForm.errors');
const full = advancedPersonalInformationSchema(messages);
const contact = schemaWithoutAdvancedPersonalInformation(messages);

/**
 * Taken from the clock because the newest birth year accepted moves with it: last year passes and
 * the current year is refused.
 */
const lastYear = new Date().getFullYear() - 1;
/**
 * Expires on the very day of the last journey, which is still accepted; one day earlier, 12 May,
 * is refused in the second table.
 */
const expiryDate = { day: '13', month: '05', year: '2031', lastTravelDate: '2031-05-13' };
const dateOfBirth = { day: '13', month: '05', year: '1978' };
const valid = {
  email: 'nora@example.com',
  mobileNumber: { countryCode: '+44', number: '7700900110' },
  infant: { firstName: '', lastName: '' },
  travelDocumentType: 'passport',
  travelDocumentNumber: 'AB12345',
  travelDocumentIssuingCountry: 'GBR',
  expiryDate,
  firstName: 'Nora',
  lastName: 'Whitcombe',
  nationality: 'GBR',
  gender: 'F',
  dateOfBirth,
};

/** The first broken rule of each field, as the form shows it. */
function findErrors(schema: AnyObjectSchema, change: object): Record<string, string> {
  try {
    // The spread is shallow, so a nested change replaces the whole object. Rows that alter one
    // part of a date spread the rest back in to keep the other parts valid. With abortEarly off,
    // yup gathers the failures of all fields instead of stopping at the first.
    schema.validateSync({ ...valid, ...change }, { abortEarly: false });
    return {};
  } catch (error) {
    // An error of another kind, such as a TypeError inside a rule, must surface and not pass for a
    // form error.
    if (!(error instanceof ValidationError)) throw error;
    // Object.fromEntries keeps the last entry of a repeated key, so the list is reversed to let
    // the first failure win: with A then B on one path, B is written first and A replaces it.
    return Object.fromEntries(error.inner.toReversed().map(({ path, message }) => [path, message]));
  }
}

// The letters in lastName sit at the edges of the accented Latin-1 ranges, beside the signs × and
// ÷. The last row pins that 31 February passes as a birthday, whereas the table below refuses it
// as an expiry date.
test.each([
  ['accented letters and blanks', { firstName: 'Zoë Ñandú', lastName: 'ÀÖØöøÿß' }],
  ['no mobile number', { mobileNumber: { countryCode: '+44', number: '' } }],
  ['a blank behind the email', { email: 'nora@example.com ' }],
  ['a mobile number of 12 digits', { mobileNumber: { number: '1'.repeat(12) } }],
  ['an infant with both names', { infant: { firstName: 'Milo', lastName: 'Whitcombe' } }],
  ['a birth in 1900', { dateOfBirth: { ...dateOfBirth, year: '1900' } }],
  ['a birth last year', { dateOfBirth: { ...dateOfBirth, year: String(lastYear) } }],
  ['a birthday that no calendar has', { dateOfBirth: { ...dateOfBirth, day: '31', month: '02' } }],
])('%s: accepted', (_, change) => {
  expect(findErrors(full, change)).toEqual({});
});

const SPECIAL = "Sorry, we can't accept special characters";
const NUMBER = 'Phone number is not in a valid format';
/**
 * Also expected for a number that is present but malformed, since the schema gives both rules the
 * same text.
 */
const DOCUMENT = 'Travel document number is required';
const BIRTH = 'Date of birth is not a valid format';
const EXPIRY = 'Expiry date is not a valid format';

// × lies between Ö and Ø. Ÿ is the capital of ÿ but falls outside Latin-1, so a case-insensitive
// pattern containing ÿ would let it in. As text, 2031-02-31 sorts after 2031-01-01, so comparing
// the two can't be what refuses it. With no expiry date the joined text is '--', which adds a
// fourth error.
test.each([
  ['a name of blanks', { firstName: '   ' }, { firstName: 'First name is required' }],
  ['a hyphen', { lastName: 'Doucet-Marwell' }, { lastName: SPECIAL }],
  ['a sign between the letters', { lastName: 'A×B' }, { lastName: SPECIAL }],
  ['a letter beyond Latin-1', { lastName: 'Łuk' }, { lastName: SPECIAL }],
  ['its capital beyond Latin-1', { lastName: 'Ÿ' }, { lastName: SPECIAL }],
  ['no email', { email: '' }, { email: 'Email address is required' }],
  ['half an email', { email: 'nora@' }, { email: 'Please enter a valid email address' }],
  ['one digit', { mobileNumber: { number: '7' } }, { 'mobileNumber.number': NUMBER }],
  ['a plus sign', { mobileNumber: { number: '+4477' } }, { 'mobileNumber.number': NUMBER }],
  ['five characters', { travelDocumentNumber: 'AB123' }, { travelDocumentNumber: DOCUMENT }],
  ['a slash', { travelDocumentNumber: 'AB/12345' }, { travelDocumentNumber: DOCUMENT }],
  [
    'a birth in 1899',
    { dateOfBirth: { ...dateOfBirth, year: '1899' } },
    { 'dateOfBirth.year': BIRTH },
  ],
  [
    'a birth this year',
    { dateOfBirth: { ...dateOfBirth, year: String(lastYear + 1) } },
    { 'dateOfBirth.year': BIRTH },
  ],
  [
    'a day of one digit',
    { dateOfBirth: { ...dateOfBirth, day: '3' } },
    { 'dateOfBirth.day': BIRTH },
  ],
  [
    'a document that ends a day too early',
    { expiryDate: { ...expiryDate, day: '12' } },
    { 'expiryDate.lastTravelDate': EXPIRY },
  ],
  [
    'a document that ends on 31 February',
    { expiryDate: { ...expiryDate, day: '31', month: '02', lastTravelDate: '2031-01-01' } },
    { 'expiryDate.lastTravelDate': EXPIRY },
  ],
  [
    'no expiry date',
    { expiryDate: { day: '', month: '', year: '', lastTravelDate: '2031-05-13' } },
    {
      'expiryDate.day': 'Expiry date is required',
      'expiryDate.month': 'Expiry date is required',
      'expiryDate.year': 'Expiry date is required',
      'expiryDate.lastTravelDate': EXPIRY,
    },
  ],
  [
    'an infant without a first name',
    { infant: { firstName: ' ', lastName: 'Whitcombe' } },
    { 'infant.firstName': 'First name is required' },
  ],
  [
    'an infant without a last name',
    { infant: { firstName: 'Milo', lastName: '' } },
    { 'infant.lastName': 'Last name is required' },
  ],
])('%s: refused', (_, change, errors) => {
  expect(findErrors(full, change)).toEqual(errors);
});

test('without the travel document only contact details and infant are looked at', () => {
  // yup doesn't reject or check keys that a schema leaves undeclared, so these four empty fields
  // raise nothing.
  const nothing = { firstName: '', nationality: '', travelDocumentNumber: '', gender: '' };
  expect(findErrors(contact, { ...nothing, email: '' })).toEqual({
    email: 'Email address is required',
  });
});

test.each([
  ['123 456 789', '123456789'],
  ['591-1234567-89', '591123456789'],
])('the document number %s is sent as %s', (travelDocumentNumber, sent) => {
  // validateSync returns the value after its transforms, so this sees the text with blanks and
  // hyphens already taken out.
  expect(full.validateSync({ ...valid, travelDocumentNumber })).toMatchObject({
    travelDocumentNumber: sent,
  });
});

test('names and address are handed on without the blanks around them, also the infant’s', () => {
  const infant = { firstName: ' Milo', lastName: 'Whitcombe ' };
  const typed = { ...valid, firstName: ' Nora Ann ', email: 'nora@example.com ', infant };
  // cast runs the transforms without the rules. The blank inside Nora Ann stays.
  expect(full.cast(typed)).toMatchObject({
    firstName: 'Nora Ann',
    email: 'nora@example.com',
    infant: { firstName: 'Milo', lastName: 'Whitcombe' },
  });
});

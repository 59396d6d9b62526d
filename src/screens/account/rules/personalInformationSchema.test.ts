/*
 * Runs the rules for personal details and for the second contact against the app's real error
 * texts. The first table starts from one complete set of details and breaks a single field per
 * row, so the message can only come from that field. The second covers the four ways of filling in
 * two fields that belong together.
 */
import type { ValidationError } from 'yup';

import { i18n } from '@/localisation';

import { secondContactSchema } from '../SecondContactScreen/secondContactSchema';
import { personalInformationSchema } from './personalInformationSchema';

const complete = {
  firstName: ' Zoë ',
  lastName: 'Ångström',
  nationality: 'GB',
  dateOfBirth: { day: '31', month: '02', year: '1988' },
  phoneNumber: { countryCode: '+44', number: '7700900211' },
  address: '12 Harbour Row',
  city: 'London',
  postCode: 'ZZ1 4AB',
  country: 'GB',
};

/**
 * Taken from the clock, because a fixed year would become an acceptable year of birth some day.
 */
const thisYear = String(new Date().getFullYear());

// The change is merged at the top level only, so a row for a nested field has to give the whole
// object. Undefined stands for details that pass.
test.each<[object, string | undefined]>([
  [{}, undefined],
  [{ firstName: '   ' }, 'First name is required'],
  [{ lastName: "O'Neill" }, "Sorry, we can't accept special characters"],
  [{ phoneNumber: { countryCode: '+44', number: '' } }, 'Phone number is not in a valid format'],
  [{ dateOfBirth: { ...complete.dateOfBirth, day: '3' } }, 'Date of birth is not a valid format'],
  [
    { dateOfBirth: { ...complete.dateOfBirth, year: thisYear } },
    'Date of birth is not a valid format',
  ],
  [{ city: '' }, 'Town / City is required'],
])('details with %j: %s', async (change, message) => {
  const schema = personalInformationSchema(i18n.t('personalInformation.errors'));
  const outcome = await schema
    .validate({ ...complete, ...change }, { abortEarly: true })
    .then(() => undefined)
    .catch((error: ValidationError) => error.message);
  expect(outcome).toBe(message);
});

// Name and phrase are both given or both left out; one without the other fails.
test.each([
  ['', '', true],
  ['Robin', 'seven herons', true],
  ['Robin', '', false],
  ['', 'seven herons', false],
])('a contact "%s" with the phrase "%s" is complete: %s', async (name, passphrase, isComplete) => {
  const schema = secondContactSchema(i18n.t('secondContact.errors'));
  expect(await schema.isValid({ name, passphrase })).toBe(isComplete);
});

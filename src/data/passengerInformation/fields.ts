/*
 * Builds yup rules for names and for dates in three parts, with the caller's messages.
 */
import { string } from 'yup';

import { dayRegex, monthRegex, nameRegex, validateYear, yearRegex } from './rules';

type NameMessages = { enter: string; onlyLetters: string };
type DateMessages = { enter: string; invalid: string };

/**
 * Trimmed first, so that spaces alone count as empty.
 */
export const personName = ({ enter, onlyLetters }: NameMessages) =>
  string().trim().required(enter).matches(nameRegex, onlyLetters);

/**
 * Checks each part separately, so 31 and 02 pass together.
 */
export const dateFields = ({ enter, invalid }: DateMessages) => ({
  day: string().required(enter).matches(dayRegex, invalid),
  month: string().required(enter).matches(monthRegex, invalid),
  year: string().required(enter).matches(yearRegex, invalid),
});

/**
 * The pattern alone would accept the year 0000.
 */
export function birthdayFields(messages: DateMessages) {
  const { day, month, year } = dateFields(messages);
  return {
    day,
    month,
    year: year.test('year-is-not-in-future-or-before-1900', messages.invalid, value =>
      validateYear(value),
    ),
  };
}

/*
 * Checks the date helpers and the mask for typed dates, mostly by tables of inputs and expected
 * texts.
 */
import dayjs from 'dayjs';

import { setTranslationsLocale } from '@/localisation';

import {
  asDateValue,
  displayDate,
  durationBetweenTimestamps,
  formatBpaDate,
  formatDate,
  getNextDate,
  getUTCDate,
  isPreviousDate,
  maskDateInput,
  renderDate,
} from '.';

// The expected texts hold English names such as 'Dec' and 'Mon', so the language is set before the
// tests run.
beforeAll(() => setTranslationsLocale('en-GB'));

test('slashes are added while a date is typed, and nothing can follow the year', () => {
  let text = '';
  // Each round adds a digit to the text masked so far, as a field would. The ninth digit makes 11
  // characters, one more than the mask allows, so the previous text is kept and the last two
  // entries are equal.
  const typed = Array.from('120320249', digit => (text = maskDateInput(text, text + digit)));
  expect(typed.join(' ')).toBe(
    '1 12/ 12/0 12/03/ 12/03/2 12/03/20 12/03/202 12/03/2024 12/03/2024',
  );
});

// Deleting a slash takes the digit before it too. From '12/03/2024' to '12/032024' the digits are
// still '12032024'; the fourth is removed, and '1202024' is masked as '12/02/024'. For the first
// slash it is the second digit that goes.
test.each([
  ['the slash after the day', '12/', '12', '1'],
  ['the slash after the month', '12/03/', '12/03', '12/0'],
  ['the second slash of a whole date', '12/03/2024', '12/032024', '12/02/024'],
  ['the first slash of a whole date', '12/03/2024', '1203/2024', '10/32/024'],
  ['a digit', '12/03', '12/0', '12/0'],
  ['everything', '12/03/2024', '', ''],
])('deleting %s', (_, previous, next, masked) => {
  expect(maskDateInput(previous, next)).toBe(masked);
});

test('a pasted date gets its slashes', () => {
  expect(maskDateInput('', '12032024')).toBe('12/03/2024');
});

// Parsing is strict, so 31 February is refused instead of rolling over into March, and dayjs
// formats an invalid date as 'Invalid Date'.
test.each([
  ['05/03/2024', '2024-03-05'],
  ['31/02/2024', 'Invalid Date'],
  ['5 March', 'Invalid Date'],
])('%s is read as %s', (text, date) => {
  expect(formatDate(text)).toBe(date);
});

// Only 'en-US' puts the month first. Otherwise `displayDate` shows the year and an unpadded day,
// while `renderDate` shows the weekday and pads the day to '01'.
test.each([
  ['2024-12-30', undefined, '30 Dec 2024', 'Mon 30 Dec'],
  ['2027-01-01', 'en-GB', '1 Jan 2027', 'Fri 01 Jan'],
  ['2026-01-05', 'en-US', 'Mon Jan 05', 'Mon Jan 05'],
])('%s in %s shows as %s or %s', (date, locale, displayed, rendered) => {
  expect([displayDate(date, locale), renderDate(date, locale)]).toEqual([displayed, rendered]);
});

test.each([
  ['2024-3-5', '2024-03-05'],
  ['2024-12-15', '2024-12-15'],
])('%s is padded to %s', (date, padded) => {
  expect(formatBpaDate(date)).toBe(padded);
});

test('the next day, and the time shown, are those of Greenwich', () => {
  const moment = new Date('2024-12-31T23:30:15.250Z');
  expect(getNextDate(moment)).toBe('2025-01-01');
  // dayjs formats in the machine's own zone, so this sees the Greenwich hours placed into a local
  // time. Milliseconds are not carried over, hence .000 from .250.
  expect(dayjs(getUTCDate(moment)).format('YYYY-MM-DD HH:mm:ss.SSS')).toBe(
    '2024-12-31 23:30:15.000',
  );
});

test('only an earlier date is previous', () => {
  expect(isPreviousDate('2024-03-05', '2024-03-04')).toBe(true);
  expect(isPreviousDate('2024-03-05', '2024-03-05')).toBe(false);
});

test('a date stays as it is, anything else is parsed', () => {
  const value = dayjs('2024-03-05');
  // `toBe` asks for the same object, not just an equal date.
  expect(asDateValue(value)).toBe(value);
  expect(asDateValue('2024-03-05').isSame(value)).toBe(true);
});

test('a time in the past has a positive duration', () => {
  // A given `now` makes the result independent of the clock: from 08:30 to 10:00 are 90 minutes.
  const now = dayjs('2024-03-05T10:00');
  expect(durationBetweenTimestamps('2024-03-05T08:30', now).asMinutes()).toBe(90);
});

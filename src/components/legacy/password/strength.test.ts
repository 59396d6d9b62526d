/*
 * Pins the limits of `strength` from both sides: eight characters and three classes to pass, and
 * all four classes with nine or ten characters for the better grades.
 */
import { strength } from './strength';

// Length counts UTF-16 units, so the emoji adds two and "abcd12🚄" just reaches eight. The space,
// "ß" and the emoji each count as a symbol.
test.each([
  ['', false, 'weak'],
  ['Abcdefg1', true, 'weak'],
  ['abcdefg1', false, 'weak'],
  ['Abcdef1!', true, 'weak'],
  ['Abcdefg1!', true, 'medium'],
  ['Abcdefgh1!', true, 'strong'],
  ['Abcdefghijklmnopqrstuvwxyz0123', true, 'weak'],
  ['Abcd12!', false, 'weak'],
  ['abcde 12', true, 'weak'],
  ['straße12', true, 'weak'],
  ['abcd12🚄', true, 'weak'],
])('"%s": passes %p, %s', (password, passes, indicator) => {
  expect(strength(password)).toMatchObject({ passes, indicator });
});

test('the rule about character classes can be left out for a short password', () => {
  expect(strength('Abcd12!')).toEqual({
    validations: { lower: true, upper: true, number: true, symbol: true },
    indicator: 'weak',
    length: false,
    rules: true,
    passes: false,
  });
});

/*
 * Pins down the club's small rules for texts and numbers, mostly at the values where the result
 * changes. The expected reward texts are the English translations, while the hub's link is
 * compared by its key.
 */
import { formatMembershipNumber } from './formatMembershipNumber';
import { getCustomerSupportNumber } from './getCustomerSupportNumber';
import { getStatusPointsHeader, rewardPointsCopy } from './pointsCopy';

// A balance gets the highest entry it reaches: 599 still has the text of 400, and 600 the next.
// Below 1, as with -5, the default applies.
test.each([
  [-5, 'Earn points when you travel and enjoy exclusive rewards'],
  [1, "You're on your way to unlocking discounts on your journey"],
  [200, 'Get a £5 discount off your next journey'],
  [400, 'Get a £10 discount off your next journey'],
  [599, 'Get a £10 discount off your next journey'],
  [600, 'Why not upgrade an existing journey to Standard Orbelle?'],
  [2000, 'Book a return journey with your points'],
  [4000, 'Use points to book a Standard Orbelle return journey'],
  [6000, 'You can now enjoy a journey in Business Orbelle'],
])('%s reward points: %s', (points, text) => {
  expect(rewardPointsCopy(points).text).toBe(text);
});

// These bounds are exclusive, unlike those above: 400 still gets the lowest link.
test.each([
  [400, 'statusPoints.header.bookJourneyEarnPoints'],
  [401, 'statusPoints.header.upgradeNow'],
  [600, 'statusPoints.header.upgradeNow'],
  [601, 'statusPoints.header.bookJourney'],
])('with %s points the club’s link is %s', (points, key) => {
  expect(getStatusPointsHeader(points)).toBe(key);
});

test('a number is divided after its prefix, and left alone if it has another length', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // 17 digits are split into 9 and 8.
  expect(formatMembershipNumber('30838110012345678')).toBe('308381100 12345678');
  expect(warn).not.toHaveBeenCalled();
  expect(formatMembershipNumber('3083811001234567')).toBe('3083811001234567');
  expect(warn).toHaveBeenCalledTimes(1);
});

test('support numbers can be dialled from abroad, without the 0 in front', () => {
  const numbers = ['fr-fr', 'be-nl', 'de-de', 'nl-nl', 'us-en'].map(locale =>
    getCustomerSupportNumber({ locale }),
  );
  // us-en has no number of its own and gets the British one.
  expect(numbers.map(number => number.slice(0, 5))).toEqual([
    '+33 1',
    '+32 2',
    '+49 3',
    '+31 2',
    '+44 2',
  ]);
});

import { BOOKING_MAGNET_DEFAULT_PASSENGERS } from '@/screens/search/rules/passengers';

import { getPassengersCopy } from './getPassengersCopy';

test.each([
  [{}, '1 adult'],
  [{ adult: 2 }, '2 adults'],
  [{ adult: 0, senior: 1 }, '1 senior'],
  [{ child: 2 }, '3 passengers'],
  [{ infant: 1 }, '2 passengers'],
  [{ wheelChair: true }, '1 adult (wheelchair)'],
  [{ wheelChair: true, companion: 1 }, '2 passengers (wheelchair)'],
  [{ premiumPass: true }, '1 adult'],
  [{ adult: 0 }, ''],
])('%j reads "%s"', (counts, copy) => {
  expect(getPassengersCopy({ ...BOOKING_MAGNET_DEFAULT_PASSENGERS, ...counts })).toBe(copy);
});

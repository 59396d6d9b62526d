/*
 * Checks the limits as plain functions, without rendering the selector. Each row of the tables
 * gives the counts after a change and the result expected for them.
 */
import type { PassengerType } from '@/components/shared/PassengerSelect/types';
import { BOOKING_MAGNET_DEFAULT_PASSENGERS } from '@/screens/search/rules/passengers';
import type { PassengerCounts } from '@/screens/search/rules/passengers';

import {
  determineErrorFactory,
  errorsFactory,
  hasMaxBookings,
  setWheelchairPassengersToZero,
} from './limits';

/**
 * The default adult is removed, so a party contains only the passengers a test names.
 */
const party = (counts: Partial<PassengerCounts>): PassengerCounts => ({
  ...BOOKING_MAGNET_DEFAULT_PASSENGERS,
  adult: 0,
  ...counts,
});

// 9 adults and 4 infants are still 9 passengers, while 5 adults and 5 children make 10.
test.each([
  [{ adult: 9, infant: 4 }, false],
  [{ adult: 10 }, true],
  [{ adult: 5, child: 5 }, true],
])('%j are too many for one search: %s', (counts, isTooMany) => {
  expect(hasMaxBookings(party(counts))).toBe(isTooMany);
});

// Some parties break several rules, and the first one counts. An adult and a child without a
// companion break both the maximum and the companion rule, but the maximum is tested earlier. The
// same 3 infants with 2 adults are an error after a change of infants, but not after a change of
// children.
test.each<[boolean, PassengerType, Partial<PassengerCounts>, string | undefined]>([
  [false, 'infant', { adult: 2, infant: 3 }, 'oneInfantPerAdult'],
  [false, 'child', { adult: 2, infant: 3 }, undefined],
  [false, 'adult', { infant: 1 }, 'oneAdult'],
  [false, 'child', { adult: 8, child: 2 }, 'maxPassengers'],
  [true, 'companion', { adult: 1, companion: 1 }, undefined],
  [true, 'child', { child: 1 }, 'childCompanion'],
  [true, 'child', { child: 1, companion: 1 }, undefined],
  [true, 'adult', { companion: 1 }, 'wheelChairCompanion'],
  [true, 'adult', { adult: 1, child: 1 }, 'wheelChairMax'],
])('in a wheelchair booking: %s, after a change of "%s" to %j: %s', (...row) => {
  const [wheelChair, changedType, counts, error] = row;
  const findError = determineErrorFactory(errorsFactory(wheelChair));
  // If no rule is broken, there is no error object and the type is undefined.
  expect(findError(changedType, party({ ...counts, wheelChair }))?.type).toBe(error);
});

test('a new wheelchair user replaces everybody except the companion', () => {
  const before = { adult: 2, infant: 1, companion: 1, wheelChair: true, premiumPass: true };
  expect(setWheelchairPassengersToZero(party(before))).toEqual(
    party({ companion: 1, wheelChair: true, premiumPass: 0 }),
  );
});

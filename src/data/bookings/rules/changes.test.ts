/*
 * Checks the rules on seats, upgrades, cancellation, stations and subset bookings against sample
 * legs and bookings. The tables pair a case with its expected result, and a case overrides only
 * the fields that matter to it. Departures are given as offsets, so the rules can run with their
 * default time.
 */
import {
  canBeUpgraded,
  canChangeSeat,
  getLastTravelDate,
  hasABS,
  hasDisruptions,
  isAmsRotLeg,
  isAOPCancelled,
  isBookingCancelled,
  isSubsetBooking,
} from '.';
import { aBooking } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { days, hours } from '../../../../simulator/samples/durations';
import type { Booking } from '../state';

const red = { code: 'CR', name: 'Red' };
/**
 * Used in two ways: as a whole journey whose seats can't be changed, and as the add-on of another
 * leg.
 */
const local = aLeg({ from: 'brussels', to: 'anyBelgianStation' });

test.each([
  ['an ordinary trip', [aLeg()], true],
  [
    'one train of two that allows it',
    [aLeg({ products: [{ canChangeSeatByCustomer: false }] }), aLeg()],
    true,
  ],
  ['no train that allows it', [aLeg({ products: [{ canChangeSeatByCustomer: false }] })], false],
  ['a trip that has left', [aLeg({ departsIn: -hours(1) })], false],
  [
    'a disrupted train',
    [aLeg({ products: [{ exchangeOverrideReason: 'FREE EXCHANGE' }] }), aLeg()],
    false,
  ],
  ['an open rebooking offer', [aLeg({ products: [{ isRebookOFEActive: true }] })], false],
  ['cancelled trains only', [aLeg({ cancelled: true })], false],
  ['red trains only', [aLeg({ serviceType: red })], false],
  ['a red train among others', [aLeg({ serviceType: red }), aLeg()], true],
  ['local trains only', [local], false],
  ['no trains', [], false],
])('seats of %s can be changed: %s', (_case, legs, expected) => {
  expect(canChangeSeat(legs)).toBe(expected);
});

test('one seat that can be upgraded is enough, even after departure', () => {
  // The second product overrides nothing, so the permission has to come from the sample's
  // defaults.
  const legs = [aLeg({ departsIn: -hours(1), products: [{ canBeUpgradedByCustomer: false }, {}] })];
  expect(canBeUpgraded(legs)).toBe(true);
  // With null products the inner search yields undefined, which counts as no permission instead of
  // throwing.
  expect(canBeUpgraded([aLeg({ products: null })])).toBe(false);
});

// An empty list and null have opposite results, so the rule can't treat them alike. "DISRUPTION
// PRR" ends like the accepted reasons, so matching only the ending would fail.
test.each([
  [
    'every place withdrawn',
    [{ exchangeOverrideReason: 'PRR' }, { exchangeOverrideReason: 'CANCELLATION PRR' }],
    true,
  ],
  ['a place that still runs', [{ exchangeOverrideReason: 'PRR' }, {}], false],
  ['no place left but those given up', [{ isCancelled: true }], false],
  ['another reason', [{ exchangeOverrideReason: 'DISRUPTION PRR' }], false],
  ['an empty list of places', [], true],
  ['no list of places', null, false],
])('with %s the operator has cancelled the train: %s', (_case, products, expected) => {
  expect(isAOPCancelled(aLeg({ products }))).toBe(expected);
});

test('stations are matched by their complete number', () => {
  // The number starts with a zero, which would be lost if it were turned from text into a number.
  const amsterdam = { name: 'Amsterdam', countryCode: 'NLD', uic: '08400058' };
  expect(isAmsRotLeg([{ ...aLeg(), destination: amsterdam }])).toBe(true);
  expect(isAmsRotLeg([aLeg({ origin: null } as object)])).toBe(false);
  expect(hasABS([aLeg({ addOnLeg: local })])).toBe(true);
  // The local leg has no effect here, since hasABS is about a leg's add-on and not the leg itself.
  expect(hasABS([local])).toBe(false);
});

test('a one-way booking is cancelled with its outbound journey, a return with both', () => {
  const cancelled = aLeg({ cancelled: true });
  expect(isBookingCancelled(aBooking({ outbound: [cancelled] }))).toBe(true);
  expect(isBookingCancelled(aBooking({ outbound: [cancelled], inbound: [aLeg()] }))).toBe(false);
  // Without details there are no legs, and every() is true for an empty list. The separate check
  // for details makes this false.
  expect(isBookingCancelled(undefined)).toBe(false);
  expect(hasDisruptions(aBooking({ outbound: [cancelled] }))).toBe(false);
});

test('the last day of travel is the latest one, not the last in the list', () => {
  // The later departure comes first, nine days ahead before two, so taking the last entry without
  // sorting would fail.
  const outbound = [aLeg({ departsIn: days(9) }), aLeg({ departsIn: days(2) })];
  expect(getLastTravelDate(aBooking({ outbound }))).toBe(outbound[0]?.timing?.departureDate);
  expect(getLastTravelDate(aBooking({ outbound: [] }))).toBeUndefined();
});

// Null counts as not travelling together, but undefined means that nothing is known, so it gives
// false.
test.each<[Partial<Booking>, boolean]>([
  [{ isHomogeneous: false }, true],
  [{ isHomogeneous: null }, true],
  [{ isHomogeneous: true }, false],
  [{ isHomogeneous: undefined }, false],
  [{ isHomogeneous: false, status: 'PENDING_CHANGES' }, false],
])('a booking with %j is a subset: %s', (wish, expected) => {
  // The wish is spread last, so even an explicit undefined replaces the sample's value.
  expect(isSubsetBooking({ details: { ...aBooking(), ...wish } })).toBe(expected);
});

/*
 * Tests the state of a trip against the clock, first by the plain rules, then with cancelled
 * trains, and last as the home tab shows it. Trains are placed by the hours until their departure
 * and last two hours, so ride(-1) is under way and ride(-4) arrived two hours ago. The expected
 * strings join code and direction with a space; an empty code therefore leaves a leading space.
 */
import type { Leg } from '@/data/bookings/state';

import { aBooking } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { days, hours } from '../../../../simulator/samples/durations';
import { getShownLegs, getShownTravelState, getTravelState } from './travelState';

/** A journey of two hours whose ticket was scanned. Negative hours are in the past. */
const ride = (departsInHours: number, isCheckedIn = true): Leg => {
  const leg = aLeg({ departsIn: hours(departsInHours) });
  return {
    ...leg,
    timing: leg.timing && { ...leg.timing, duration: 120 },
    products: leg.products?.map(product => ({ ...product, isCheckedIn })) ?? null,
  };
};

/**
 * ride counts in hours, so the three days are converted to 72.
 */
const IN_THREE_DAYS = days(3) / hours(1);

// An arrival holds for a while and then lapses: two hours after it the state is "arrival",
// thirteen hours after it no longer. A way back in ten hours ends it early, one in three days
// doesn't. Without an outbound journey both parts stay empty.
test.each<[string, Leg[], Leg[], string]>([
  ['before the way out', [ride(5)], [ride(IN_THREE_DAYS)], 'pre-travel outbound'],
  ['on the way out', [ride(-1)], [ride(IN_THREE_DAYS)], 'on-board outbound'],
  ['arrived', [ride(-4)], [ride(IN_THREE_DAYS)], 'arrival outbound'],
  ['arrived, with the way back today', [ride(-4)], [ride(10)], 'pre-travel inbound'],
  ['long arrived', [ride(-15)], [ride(IN_THREE_DAYS)], 'pre-travel inbound'],
  ['on the way back', [ride(-50)], [ride(-1)], 'on-board inbound'],
  ['home', [ride(-50)], [ride(-5)], 'arrival inbound'],
  ['long home', [ride(-50)], [ride(-15)], ' inbound'],
  ['one way, long arrived', [ride(-15)], [], ' outbound'],
  ['between two trains', [ride(-4), ride(1)], [], ' outbound'],
  ['without a scanned ticket', [ride(-1, false)], [], ' outbound'],
  ['only a way back', [], [ride(5)], ' '],
])('%s: "%s"', (_, outbound, inbound, state) => {
  const { code, direction } = getTravelState({ ...aBooking(), outbound, inbound });
  expect(`${code} ${direction}`).toBe(state);
});

const cancelled = (leg: Leg): Leg => ({ ...leg, cancelled: true });
/**
 * The second way in which a train stops counting: the reason is set on its products and the leg's
 * own cancelled flag is left alone.
 */
const withdrawn = (leg: Leg): Leg => ({
  ...leg,
  products: leg.products?.map(place => ({ ...place, exchangeOverrideReason: 'PRR' })) ?? null,
});

/** Trains by their number. */
const numbered = (serviceName: string, leg: Leg): Leg => ({ ...leg, serviceName });

// The numbers after the colon are the trains that are shown. Outbound trains are numbered from 1
// and the way back is 3, so "pre-travel inbound: 3" means that only the return is left.
test.each<[string, Leg[], Leg[], string]>([
  ['at the planned arrival', [cancelled(ride(-4))], [], ' outbound:'],
  ['after the first of two trains', [ride(-6), withdrawn(ride(-3))], [], 'arrival outbound: 1'],
  ['during the first of two', [ride(-1), cancelled(ride(2))], [], 'on-board outbound: 1'],
  ['before the second of two', [cancelled(ride(1)), ride(4)], [], 'pre-travel outbound: 2'],
  ['before the way back', [cancelled(ride(5))], [ride(60)], 'pre-travel inbound: 3'],
  ['arrived, without a way back', [ride(-4)], [withdrawn(ride(60))], 'arrival outbound: 1'],
])('a cancelled train doesn’t count: %s "%s"', (_, outbound, inbound, shown) => {
  const details = {
    ...aBooking(),
    outbound: outbound.map((leg, index) => numbered(String(index + 1), leg)),
    inbound: inbound.map(leg => numbered('3', leg)),
  };
  const state = getShownTravelState({ details });
  // The legs depend on the state, so the one just calculated is passed on.
  const trains = getShownLegs({ details }, state).map(({ serviceName }) => serviceName);
  expect([`${state.code} ${state.direction}:`, ...trains].join(' ')).toBe(shown);
});

// The first two trips have no state in the plain rules above, yet the home tab treats them as
// "pre-travel" to keep the card. Once the trip is long over, that no longer applies.
test.each<[string, Leg[], string]>([
  ['between two trains', [ride(-4), ride(1)], 'pre-travel'],
  ['on a train that left without a scan', [ride(-1, false)], 'pre-travel'],
  ['long after the arrival', [ride(-15)], ''],
])('%s the home tab shows "%s"', (_, outbound, code) => {
  expect(getShownTravelState({ details: { ...aBooking(), outbound } }).code).toBe(code);
});

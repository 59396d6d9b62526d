/*
 * Checks which booking the selectors pick and in what order, using small stores built by hand.
 * Helpers turn a map of references to booking details into an upcoming and a past list. The
 * sorting test uses fixed dates. The dashboard tests use trips set relative to the present,
 * because they pass no time and the selectors then read the real clock. Results are compared by
 * reference, except where object identity itself is tested.
 */
import type { RootState } from '@/core/store/rootState';

import { givenUp } from '../../../simulator/bookings/places';
import { aBooking } from '../../../simulator/samples/aBooking';
import { aLeg } from '../../../simulator/samples/aLeg';
import { days, hours, minutes } from '../../../simulator/samples/durations';
import {
  getLatestBooking,
  getLatestDisruptedBooking,
  getNextSubsetBooking,
  getSortedBookingsArray,
} from './selectors';
import { initialBookingsState } from './state';
import type { Booking, BookingsState, SearchType, SortType, StoredBooking } from './state';

/**
 * Null details stand for a booking that is listed but not loaded yet.
 */
type Trips = Record<string, Booking | null>;

const listed = (trips: Trips) => ({
  status: 0 as const,
  bookings: Object.fromEntries(
    Object.entries(trips).map(([pnr, details]): [string, StoredBooking] => [
      pnr,
      { details, lastName: 'Whitcombe', type: 'MANUAL' },
    ]),
  ),
});

/**
 * The cast hides that only this slice exists, so a selector that reads another slice finds
 * undefined here.
 */
const stateWith = (upcoming: Trips, past: Trips = {}) =>
  ({ bookingsVireo: { upcoming: listed(upcoming), past: listed(past) } }) as RootState;

/**
 * A wish replaces whole top-level fields, so passing its own outbound would discard the departure.
 */
const trip = (departsIn: number, wish: Partial<Booking> = {}) => ({
  ...aBooking({ outbound: [aLeg({ departsIn })] }),
  ...wish,
});

/** A trip that arrived this long ago. */
const arrived = (ago: number) => trip(-ago - minutes(137));

const leavingAt = (isoDate: string) => {
  const leg = aLeg();
  return aBooking({ outbound: [{ ...leg, timing: leg.timing && { ...leg.timing, isoDate } }] });
};

test.each<[SortType, string]>([
  ['ASC', 'london paris unloaded'],
  ['DESC', 'paris london unloaded'],
])('%s is sorted by local time, unknown departures last', (sortType, expected) => {
  // Paris leaves at 15:30 UTC and London at 16:04 UTC, yet London comes first in ascending order,
  // because the texts 17:04 and 17:30 are compared.
  const { bookingsVireo } = stateWith({
    unloaded: null,
    paris: leavingAt('2023-07-10T17:30:00+0200'),
    london: leavingAt('2023-07-10T17:04:00+0100'),
  });
  const rows = getSortedBookingsArray(bookingsVireo, { searchType: 'UPCOMING_BOOKINGS', sortType });
  expect(rows.map(({ pnr }) => pnr).join(' ')).toBe(expected);
});

test('a list stays the same object until a booking changes', () => {
  const read = (state: BookingsState) =>
    getSortedBookingsArray(state, {
      searchType: 'UPCOMING_BOOKINGS' as SearchType,
      sortType: 'ASC',
    });
  const { bookingsVireo } = stateWith({ one: trip(days(1)) });
  // The spread makes a new state with another past list, but the upcoming bookings object is the
  // same, so the memoized rows must be too.
  expect(read({ ...bookingsVireo, past: initialBookingsState.past })).toBe(read(bookingsVireo));
});

describe('the dashboard', () => {
  const subset = { isHomogeneous: false };
  const cancelled = aBooking({ outbound: [aLeg({ departsIn: hours(5), cancelled: true })] });
  // Used as the way out of one trip and the way back of another. The first then has no train that
  // ran, while the second still has its way out of three days ago, too old to show.
  const inbound = [aLeg({ departsIn: -hours(4), cancelled: true })];
  const missed = aBooking({ outbound: inbound });
  const wayBackMissed = aBooking({ outbound: [aLeg({ departsIn: -days(3) })], inbound });
  const withdrawn = aBooking({
    outbound: [aLeg({ departsIn: hours(5), products: [{ exchangeOverrideReason: 'PRR' }] })],
  });

  const givenUpByOne = aBooking({
    passengers: [{}, {}],
    outbound: [
      aLeg({ departsIn: hours(5), products: [givenUp, { exchangeOverrideReason: 'PRR' }] }),
    ],
  });

  // The way out in five hours is cancelled, so the trip must be ranked by its way back. With nine
  // days it comes after a trip in two days.
  const wayBack = (departsIn: number) => ({
    ...cancelled,
    inbound: [aLeg({ departsIn })],
  });
  // Still in the upcoming list, but with no running train ahead, so only the search for ended
  // trips can find it.
  const endedEarly = aBooking({
    outbound: [aLeg({ departsIn: -hours(5) }), aLeg({ departsIn: hours(1), cancelled: true })],
  });

  // Columns are the case, the upcoming trips, the past trips and the expected reference, where
  // undefined means that no booking is shown.
  test.each<[string, Trips, Trips, string | undefined]>([
    ['a way back whose way out is cancelled', { wayBack: wayBack(days(9)) }, {}, 'wayBack'],
    [
      'a trip that leaves before such a way back',
      { wayBack: wayBack(days(9)), next: trip(days(2)) },
      {},
      'next',
    ],
    ['the arrival of a train whose connection is cancelled', { endedEarly }, {}, 'endedEarly'],
    ['the first trip', { later: trip(days(3)), sooner: trip(days(2)) }, {}, 'sooner'],
    [
      'a trip that arrived 11 hours ago',
      { next: trip(hours(13)) },
      { old: arrived(hours(11)) },
      'old',
    ],
    [
      'the next trip 12 hours before it leaves',
      { next: trip(hours(11)) },
      { old: arrived(hours(11)) },
      'next',
    ],
    [
      'the next trip 13 hours after the last',
      { next: trip(days(3)) },
      { old: arrived(hours(13)) },
      'next',
    ],
    ['an arrival without a next trip', {}, { old: arrived(hours(1)) }, 'old'],
    [
      'no split, cancelled or withdrawn trip',
      { split: trip(hours(3), subset), cancelled, withdrawn, givenUpByOne },
      {},
      undefined,
    ],
    ['no unloaded booking', { unloaded: null }, {}, undefined],
    ['no arrival of a cancelled trip', {}, { cancelled: missed, old: arrived(hours(5)) }, 'old'],
    ['no arrival of a cancelled way back', {}, { wayBackMissed }, undefined],
  ])('follows %s', (_case, upcoming, past, expected) => {
    expect(getLatestBooking(stateWith(upcoming, past))?.pnr).toBe(expected);
  });

  test('finds the next disrupted or split trip among all bookings', () => {
    // The cancelled trip leaves first, in five hours, but is passed over as given up. The later
    // split trip is entered first, so insertion order alone would give the wrong answer.
    const state = stateWith({
      later: trip(days(3), subset),
      cancelled,
      split: trip(days(1), subset),
    });
    expect(getLatestDisruptedBooking(state)?.pnr).toBe('split');
    // Both leave in five hours. The withdrawn one still counts here, although the dashboard's main
    // trip skips it.
    expect(getLatestDisruptedBooking(stateWith({ cancelled, withdrawn }))?.pnr).toBe('withdrawn');
    expect(getNextSubsetBooking(state)?.pnr).toBe('split');
    expect(getLatestDisruptedBooking(undefined)).toBeNull();
    expect(getNextSubsetBooking(stateWith({ cancelled }))).toBeNull();
  });
});

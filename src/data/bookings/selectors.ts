import { createSelector, lruMemoize, weakMapMemoize } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store/rootState';

import { getActiveLegsExcludingCancelled, getRemainingLegs } from './rules/activeLegs';
import { isSubsetBooking, legsOf } from './rules/booking';
import { isAboutToDepart, isPastArrival, isPastArrivalState } from './rules/legTimes';
import { isGivenUp, isRunning } from './rules/trains';
import { listOf, SearchType, SortType } from './state';
import type { BookingRow, BookingsList, BookingsState, BookingType, StoredBooking } from './state';

/** Uses own properties only: references also come from links, and "constructor" isn't a booking. */
const findEntry = ({ bookings }: BookingsList, pnr: string): StoredBooking | undefined =>
  Object.hasOwn(bookings, pnr) ? bookings[pnr] : undefined;

export const getBookingByPNR = (
  { bookingsVireo: { upcoming, past } }: RootState,
  pnr: string,
): StoredBooking | undefined => findEntry(upcoming, pnr) ?? findEntry(past, pnr);

/**
 * Returns the same row for the same entry, so that a screen only redraws when its own booking
 * changes.
 */
const toRow = weakMapMemoize((booking: StoredBooking, pnr: string): BookingRow => ({
  pnr,
  ...booking,
}));

const toRows = (bookings: BookingsList['bookings'], bookingType?: BookingType): BookingRow[] =>
  Object.entries(bookings)
    .filter(([, { type }]) => !bookingType || type === bookingType)
    .map(([pnr, booking]) => toRow(booking, pnr));

/** Rows without a departure come last in both directions. */
const WITHOUT_DEPARTURE: Record<SortType, string> = {
  ASC: '2999-01-01T12:12:12.000Z',
  DESC: '1000-01-01T12:12:12.000Z',
};

type Departure = string | null | undefined;

/**
 * Compares texts instead of times, so that departures in two time zones are sorted by local time.
 */
function sortByDeparture(
  rows: BookingRow[],
  sortType: SortType,
  getDeparture: (row: BookingRow) => Departure,
): BookingRow[] {
  const direction = sortType === SortType.DESC ? -1 : 1;
  return rows
    .map(row => ({ row, departure: getDeparture(row) ?? WITHOUT_DEPARTURE[sortType] }))
    .sort(
      (a, b) => direction * (Number(a.departure > b.departure) - Number(a.departure < b.departure)),
    )
    .map(({ row }) => row);
}

const getFirstDeparture = ({ details }: BookingRow): Departure =>
  details?.outbound?.[0]?.timing?.isoDate;

export const getBookingsArray = createSelector(
  [
    (state: BookingsState, searchType: SearchType) => listOf(state, searchType).bookings,
    (_state: BookingsState, _searchType: SearchType, bookingType?: BookingType) => bookingType,
  ],
  toRows,
);

type SortedRequest = { searchType: SearchType; sortType: SortType; bookingType?: BookingType };

export const getSortedBookingsArray = createSelector(
  [
    (state: BookingsState, { searchType, bookingType }: SortedRequest) =>
      getBookingsArray(state, searchType, bookingType),
    (_state: BookingsState, { sortType }: SortedRequest) => sortType,
  ],
  (rows, sortType) => sortByDeparture(rows, sortType, getFirstDeparture),
);

const MINUTE_MS = 60_000;

const sortByActiveDeparture = lruMemoize((rows: BookingRow[], minute: number) => {
  const now = new Date(minute * MINUTE_MS);
  const getNextTrain = ({ details }: BookingRow) =>
    getRemainingLegs(legsOf(details), now).find(leg => !isGivenUp(leg));
  return sortByDeparture(
    rows.filter(getNextTrain),
    SortType.ASC,
    row => getNextTrain(row)?.timing?.isoDate,
  );
});

const getUpcomingRows = ({ bookingsVireo }: RootState) =>
  getBookingsArray(bookingsVireo, SearchType.UPCOMING_BOOKINGS);

/** Timetables have no seconds. */
export const getMinute = (now = new Date()) => Math.ceil(now.getTime() / MINUTE_MS);

/**
 * The next departure first, without trips that the travellers have given up. Sorted once a minute,
 * since every change of the store asks again.
 */
const getUpcoming = (state: RootState, now: Date) =>
  sortByActiveDeparture(getUpcomingRows(state), getMinute(now));

/** Nobody arrives with a cancelled train. */
const getTravelledLegs = ({ details }: BookingRow) => legsOf(details).filter(isRunning);

/** The latest arrived trip, for as long as the dashboard shows its arrival. */
export function getMostRecentPastBooking(
  { bookingsVireo }: RootState,
  now = new Date(),
): BookingRow | null {
  const latest = getSortedBookingsArray(bookingsVireo, {
    searchType: SearchType.PAST_BOOKINGS,
    sortType: SortType.DESC,
  }).find(row => getTravelledLegs(row).length > 0);
  return latest && !isPastArrivalState(getTravelledLegs(latest), now) ? latest : null;
}

/**
 * Among the upcoming trips, the one with the next train that runs, and one that has just ended
 * because the rest of its trains are cancelled. Trips that are split between passengers don't count.
 */
const findTrips = lruMemoize((rows: BookingRow[], minute: number) => {
  const now = new Date(minute * MINUTE_MS);
  const getNextTrain = (row: BookingRow) => getActiveLegsExcludingCancelled(row, now)?.legs[0];
  const trips = rows.filter(row => !isSubsetBooking(row));
  const [next] = sortByDeparture(
    trips.filter(getNextTrain),
    SortType.ASC,
    row => getNextTrain(row)?.timing?.isoDate,
  );
  const ended = trips.find(row => {
    const legs = getTravelledLegs(row);
    return isPastArrival(legs, now) && !isPastArrivalState(legs, now);
  });
  return { next, ended };
});

/** A trip that has just arrived stays until the next one is about to depart. */
export function getLatestBooking(state: RootState, now = new Date()): BookingRow | null {
  const { next = null, ended } = findTrips(getUpcomingRows(state), getMinute(now));
  const arrived = getMostRecentPastBooking(state, now) ?? ended;
  const nextLegs = getActiveLegsExcludingCancelled(next, now)?.legs;
  return arrived && !isAboutToDepart(nextLegs, now) ? arrived : next;
}

/** Trips that the operator has cancelled count too, and partial ones. */
export const getLatestDisruptedBooking = (
  state: RootState | undefined,
  now = new Date(),
): BookingRow | null => (state && getUpcoming(state, now)[0]) ?? null;

export const getNextSubsetBooking = (state: RootState, now = new Date()): BookingRow | null =>
  getUpcoming(state, now).find(isSubsetBooking) ?? null;

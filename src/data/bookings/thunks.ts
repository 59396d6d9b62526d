import { createAsyncThunk } from '@reduxjs/toolkit';

import type { AppDispatch } from '@/core/store/access';
import type { RootState } from '@/core/store/rootState';
import { sessionEpoch } from '@/data/identity/sessionEpoch';

import { accountListing, accountResync, bookingDetails, detailsPage, SIGNED_OUT } from './actions';
import type {
  AccountBookingsPage,
  DetailsPageRequest,
  DetailsRequest,
  FetchedDetails,
  ListingRequest,
  PageRequest,
} from './actions';
import { findDetails, joinLogin, listAccountBookings, loadBooking, noteReturn } from './requests';
import {
  getBookingsArray,
  getLatestBooking,
  getLatestDisruptedBooking,
  getSortedBookingsArray,
} from './selectors';
import { listOf, SearchType, SortType } from './state';
import type { Booking, BookingRow, BookingType } from './state';

const PAGE_SIZE = 10;

type ListingConfig = { rejectValue: typeof SIGNED_OUT };

/** Lists of the account that the service hasn't returned since it was last asked for them. */
const unlisted = new Set<SearchType>();

/** If the customer has signed out meanwhile, the result is dropped, even if it is an error. */
async function listUnlessSignedOut<Rejection>(
  listing: Required<PageRequest>,
  rejectWithValue: (value: typeof SIGNED_OUT) => Rejection,
): Promise<AccountBookingsPage | Rejection> {
  const session = sessionEpoch;
  unlisted.add(listing.searchType);
  const [outcome] = await Promise.allSettled([listAccountBookings(listing)]);
  if (sessionEpoch !== session) return rejectWithValue(SIGNED_OUT);
  if (outcome.status === 'rejected') throw outcome.reason;
  unlisted.delete(listing.searchType);
  return outcome.value;
}

/** Lists a page of the account's bookings, without details. */
export const fetchAccountBookings = createAsyncThunk<
  AccountBookingsPage,
  ListingRequest,
  ListingConfig
>(accountListing.type, ({ searchType, page = 1, limit = PAGE_SIZE }, { rejectWithValue }) =>
  listUnlessSignedOut({ searchType, page, limit }, rejectWithValue),
);

/** Lists the account's first page again, and removes bookings that it no longer contains. */
export const resyncAccountBookings = createAsyncThunk<
  AccountBookingsPage,
  Pick<PageRequest, 'searchType'>,
  ListingConfig
>(accountResync.type, ({ searchType }, { rejectWithValue }) =>
  listUnlessSignedOut({ searchType, page: 1, limit: PAGE_SIZE }, rejectWithValue),
);

/** Bookings that failed when a page was last loaded with them. */
const failing = new Set<string>();

/** One that may fail comes back without details then. */
async function loadRow({ pnr, lastName }: BookingRow, mayFail: boolean): Promise<FetchedDetails> {
  try {
    const fetched = await loadBooking({ pnr, lastName }, joinLogin);
    failing.delete(pnr);
    return fetched;
  } catch (error) {
    failing.add(pnr);
    if (!mayFail) throw error;
    return { pnr, details: undefined, tickets: null };
  }
}

/**
 * Loads the details of a page of the list: of all its bookings, or of none. But whatever has failed
 * before can't keep the others away again.
 *
 * Without details a booking has no date, and is sorted last even if it is the next trip. So a page
 * also brings those from other pages, as many as the list shows.
 */
export const fetchPaginatedBookingsDetails = createAsyncThunk<
  (FetchedDetails & { type: BookingType })[],
  DetailsPageRequest,
  { state: RootState }
>(detailsPage.type, async (request, { getState }) => {
  const { searchType, page = 1, limit = PAGE_SIZE, onlyMissing = false } = request;
  const sortType = searchType === SearchType.UPCOMING_BOOKINGS ? SortType.ASC : SortType.DESC;
  const rows = getSortedBookingsArray(getState().bookingsVireo, { searchType, sortType });
  const inPage = onlyMissing ? [] : rows.slice((page - 1) * limit, page * limit);
  const missing = rows.filter(({ details }) => !details).slice(0, page * limit);
  const answered = new Map<string, Booking | null | undefined>();
  const loaded = await Promise.all(
    [...new Set([...inPage, ...missing])].map(async row => {
      const { pnr, type } = row;
      const fetched = await loadRow(row, !inPage.includes(row) || failing.has(pnr));
      answered.set(pnr, findDetails(pnr));
      return { ...fetched, type };
    }),
  );
  // What has changed since its response, while the others were loading, is newer.
  return loaded.filter(({ pnr }) => findDetails(pnr) === answered.get(pnr));
});

/** What the service hasn't returned since it was last asked for it, by booking reference. */
const unanswered = new Map<string, DetailsRequest>();

/** That there is no such booking is an answer too. Then nobody has asked for tickets. */
const isAnswered = ({ withTickets }: DetailsRequest, { details, tickets }: FetchedDetails) =>
  (details || tickets === undefined) && (!withTickets || (tickets && !tickets.includes(null)));

export const fetchBookingDetails = createAsyncThunk<FetchedDetails, DetailsRequest>(
  bookingDetails.type,
  // Never joins a running request, which may be older than the change that it is called after.
  async asked => {
    // Tickets that couldn't be loaded are still wanted.
    const request = { ...unanswered.get(asked.pnr), ...asked };
    unanswered.set(request.pnr, request);
    const fetched = await loadBooking(request);
    // An older request may not have asked for the tickets that are wanted now.
    const isNewest = unanswered.get(request.pnr) === request;
    if (isNewest && isAnswered(request, fetched)) unanswered.delete(request.pnr);
    return fetched;
  },
);

/**
 * Loads the trips that the home tab shows: its own, and the next departure, whose disruption stands
 * below it. If they were exchanged elsewhere, others have taken their places, and are loaded too. So
 * is each trip that was filed as past since the last time.
 */
export const refreshTrips =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    const asked = new Map<string, Promise<unknown>>();
    const askForOthers = (): boolean => {
      const before = asked.size;
      const state = getState();
      const filed = getBookingsArray(state.bookingsVireo, SearchType.PAST_BOOKINGS).filter(
        ({ pnr, mayBeExchanged }) => mayBeExchanged && !unanswered.has(pnr),
      );
      for (const trip of [getLatestBooking(state), getLatestDisruptedBooking(state), ...filed]) {
        if (!trip || asked.has(trip.pnr)) continue;
        const { pnr, lastName } = trip;
        asked.set(pnr, dispatch(fetchBookingDetails({ pnr, lastName })));
      }
      return asked.size > before;
    };
    while (askForOthers()) await Promise.all(asked.values());
  };

/** Asks again for lists of the account, and for bookings in them, that couldn't be loaded. */
export const loadMissingBookings =
  () =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const load = async (searchType: SearchType) => {
      const isUnlisted = unlisted.has(searchType) && getState().user.account;
      if (isUnlisted) await dispatch(fetchAccountBookings({ searchType, isSilent: true }));
      const { bookings } = listOf(getState().bookingsVireo, searchType);
      if (Object.values(bookings).some(({ details }) => !details)) {
        await dispatch(fetchPaginatedBookingsDetails({ searchType, onlyMissing: true }));
      }
    };
    for (const searchType of Object.values(SearchType)) void load(searchType);
  };

/** Lists the account's upcoming trips again, since they are also booked outside the app. */
export const loadNewBookings =
  () =>
  (dispatch: AppDispatch): void => {
    unlisted.add(SearchType.UPCOMING_BOOKINGS);
    dispatch(loadMissingBookings());
  };

/** Asks again for bookings and new tickets that couldn't be loaded. */
export const refreshOutdatedBookings =
  () =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    noteReturn();
    dispatch(loadMissingBookings());
    for (const searchType of Object.values(SearchType)) {
      const isUpcoming = searchType === SearchType.UPCOMING_BOOKINGS;
      for (const row of getBookingsArray(getState().bookingsVireo, searchType)) {
        const { pnr, lastName, isOutdated } = row;
        const isWanted = unanswered.has(pnr) || (isOutdated && isUpcoming);
        if (isWanted) void dispatch(fetchBookingDetails({ pnr, lastName }));
      }
    }
  };

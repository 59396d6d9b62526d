import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { createAsyncThunk } from '@reduxjs/toolkit';

import { logError } from '@/core/services/logError';
import { dispatch, getState } from '@/core/store/access';
import type { AppDispatch } from '@/core/store/access';
import type { RootState } from '@/core/store/rootState';
import { apolloClient, fromCustomerIdentity } from '@/data/clients';
import { sessionEpoch } from '@/data/identity/sessionEpoch';

import { accountListing, accountResync, bookingDetails, detailsPage, SIGNED_OUT } from './actions';
import type {
  AccountBookingsPage,
  BookingRequest,
  DetailsPageRequest,
  DetailsRequest,
  FetchedDetails,
  PageRequest,
} from './actions';
import { INBOUND, OUTBOUND } from './constants';
import type { JourneyDirection } from './constants';
import { IdentityBookingsDocument } from './documents/customerIdentity.generated';
import { BookingLoginDocument, GetTicketsDocument } from './documents/gateway.generated';
import { renewBooking } from './rules/renewBooking';
import { withoutGaps } from './rules/withoutGaps';
import { getBookingByPNR, getBookingsArray, getSortedBookingsArray } from './selectors';
import { BookingsLoadStatus, listOf, SearchType, SortType } from './state';
import type { Booking, BookingRow, BookingType } from './state';

const PAGE_SIZE = 10;

type ListingConfig = { rejectValue: typeof SIGNED_OUT };

const findDetails = (pnr: string) => getBookingByPNR(getState(), pnr)?.details;

/** Counts how often the network or the traveller has returned. */
let returns = 0;

/**
 * Equal requests that run at the same time share one response. Another customer must not get it, and
 * what was sent before the network returned may never be answered.
 */
function share<Request, Answer>(ask: (request: Request) => Promise<Answer>) {
  const underWay = new Map<string, Promise<Answer>>();
  return (request: Request): Promise<Answer> => {
    const key = JSON.stringify([sessionEpoch, returns, request]);
    const answer = underWay.get(key) ?? ask(request).finally(() => underWay.delete(key));
    underWay.set(key, answer);
    return answer;
  };
}

type Listing = Required<PageRequest>;

async function listAccountBookings({
  searchType,
  page,
  limit,
}: Listing): Promise<AccountBookingsPage> {
  const { data, error } = await apolloClient.query({
    query: IdentityBookingsDocument,
    variables: { bookingSearchType: searchType, page, size: limit },
    ...fromCustomerIdentity,
  });
  // A response without a list says nothing about the account. It doesn't mean there are no
  // bookings.
  const listed = data?.identityBookings;
  if (!listed?.items) throw error ?? new Error('The answer holds no list of bookings.');
  return { searchType, bookings: listed.items, totalItems: listed.pagination?.totalItems ?? 0 };
}

/** Logins are numbered. These are the newest that were answered, by booking reference. */
const newestLogins = new Map<string, number>();
let loginCount = 0;

/** Undefined if the service has no such booking, or has answered a later login before this one. */
async function logIntoBooking({ pnr, lastName }: BookingRequest): Promise<Booking | undefined> {
  loginCount += 1;
  const login = loginCount;
  const { data, error } = await apolloClient.mutate({
    mutation: BookingLoginDocument,
    variables: { reference: pnr, lastName },
    errorPolicy: 'all',
  });
  if (!data) throw error ?? new Error('The answer holds no data.');
  if (login < (newestLogins.get(pnr) ?? 0)) return undefined;
  newestLogins.set(pnr, login);
  const booking = data.bookingLogin?.booking ?? undefined;
  const stored = findDetails(pnr);
  if (!booking || !stored || !CombinedGraphQLErrors.is(error)) return booking;
  return withoutGaps(booking, stored, error.errors);
}

/** After signing in, the account, the home tab and the bookings tab load the same pages. */
const joinListing = share(listAccountBookings);
const joinLogin = share(logIntoBooking);

/** New tickets must not be stored with trains from before the change. */
async function loadTrains(request: BookingRequest) {
  const details = await logIntoBooking(request);
  const stored = findDetails(request.pnr);
  const isFilledIn = (direction: JourneyDirection) =>
    stored && details?.[direction] === stored[direction];
  if (isFilledIn(OUTBOUND) || isFilledIn(INBOUND)) throw new Error('The answer holds no trains');
  return { details };
}

/** Tickets that come with errors can still open a gate. */
async function loadTickets({ pnr, lastName }: BookingRequest) {
  const { data, error } = await apolloClient.mutate({
    mutation: GetTicketsDocument,
    variables: { reference: pnr, lastName },
    errorPolicy: 'all',
  });
  const tickets = data?.bookingLogin?.booking?.tickets;
  if (!tickets || (error && !tickets.some(Boolean))) throw error ?? new Error('No tickets');
  return { tickets };
}

/**
 * Stores a booking or its tickets without waiting for the other half. The first tickets can be used
 * at once, and old ones must not be relied on once a change is known.
 */
function storeHalf(request: BookingRequest, half: Partial<FetchedDetails>): FetchedDetails {
  const fetched = { pnr: request.pnr, details: undefined, tickets: null, ...half };
  dispatch(bookingDetails.fulfilled(fetched, request));
  return fetched;
}

/** Either half can fail, and the other is still useful. */
async function loadWithTickets(request: BookingRequest): Promise<FetchedDetails> {
  const { pnr } = request;
  const booked = findDetails(pnr);
  const load = async (loadHalf: (request: BookingRequest) => Promise<Partial<FetchedDetails>>) => {
    try {
      return storeHalf(request, { booked, ...(await loadHalf(request)) });
    } catch (error) {
      logError('Error fetching tickets', error);
      return undefined;
    }
  };
  const loadFirstHalf = async () => ({
    trains: await load(loadTrains),
    login: newestLogins.get(pnr),
  });
  const [{ trains, login }, ticketLogin] = await Promise.all([loadFirstHalf(), load(loadTickets)]);
  // While the tickets were loading, a newer login may have brought other trains.
  const details = login === newestLogins.get(pnr) ? trains?.details : undefined;
  return { pnr, details, tickets: ticketLogin?.tickets ?? null, booked };
}

async function loadBooking(
  { withTickets, ...request }: DetailsRequest,
  logIn = logIntoBooking,
): Promise<FetchedDetails> {
  const { pnr } = request;
  const findStored = () => getBookingByPNR(getState(), pnr);
  if (withTickets || findStored()?.isOutdated) return loadWithTickets(request);

  const details = await logIn(request);
  const stored = findStored();
  const isChanged = stored && details && renewBooking(stored, details).isOutdated;
  if (!isChanged) return { pnr, details };
  // Unless it was changed in this app meanwhile. Then the response may be older than that.
  if (!stored.isOutdated) storeHalf(request, { details });
  return loadWithTickets(request);
}

/** Lists of the account that the service hasn't returned since it was last asked for them. */
const unlisted = new Set<SearchType>();

/** If the customer has signed out meanwhile, the result is dropped, even if it is an error. */
async function listUnlessSignedOut<Rejection>(
  listing: Listing,
  rejectWithValue: (value: typeof SIGNED_OUT) => Rejection,
): Promise<AccountBookingsPage | Rejection> {
  const session = sessionEpoch;
  unlisted.add(listing.searchType);
  const [outcome] = await Promise.allSettled([joinListing(listing)]);
  if (sessionEpoch !== session) return rejectWithValue(SIGNED_OUT);
  if (outcome.status === 'rejected') throw outcome.reason;
  unlisted.delete(listing.searchType);
  return outcome.value;
}

/** Lists a page of the account's bookings, without details. */
export const fetchAccountBookings = createAsyncThunk<
  AccountBookingsPage,
  PageRequest,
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

const isAnswered = ({ withTickets }: DetailsRequest, { details, tickets }: FetchedDetails) =>
  Boolean(details) && (!withTickets || (tickets && !tickets.includes(null)));

export const fetchBookingDetails = createAsyncThunk<FetchedDetails, DetailsRequest>(
  bookingDetails.type,
  // Never joins a running request, which may be older than the change that it is called after.
  async asked => {
    // Tickets that couldn't be loaded are still wanted.
    const request = { ...unanswered.get(asked.pnr), ...asked };
    unanswered.set(request.pnr, request);
    const fetched = await loadBooking(request);
    if (isAnswered(request, fetched)) unanswered.delete(request.pnr);
    return fetched;
  },
);

/** Asks again for lists of the account, and for bookings in them, that couldn't be loaded. */
export const loadMissingBookings =
  () =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const load = async (searchType: SearchType) => {
      const isUnlisted = unlisted.has(searchType) && getState().user.account;
      if (isUnlisted) await dispatch(fetchAccountBookings({ searchType }));
      const { status, bookings } = listOf(getState().bookingsVireo, searchType);
      const isIncomplete = Object.values(bookings).some(({ details }) => !details);
      if (isIncomplete && (isUnlisted || status !== BookingsLoadStatus.NONE)) {
        await dispatch(fetchPaginatedBookingsDetails({ searchType, onlyMissing: true }));
      }
    };
    for (const searchType of Object.values(SearchType)) void load(searchType);
  };

/** Asks again for bookings and new tickets that couldn't be loaded. */
export const refreshOutdatedBookings =
  () =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    returns += 1;
    dispatch(loadMissingBookings());
    const { bookingsVireo } = getState();
    for (const row of getBookingsArray(bookingsVireo, SearchType.UPCOMING_BOOKINGS)) {
      const { pnr, lastName, isOutdated } = row;
      if (isOutdated || unanswered.has(pnr)) void dispatch(fetchBookingDetails({ pnr, lastName }));
    }
  };

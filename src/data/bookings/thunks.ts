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
import { SearchType, SortType } from './state';
import type { Booking, BookingType } from './state';

const PAGE_SIZE = 10;

type ListingConfig = { rejectValue: typeof SIGNED_OUT };

const findDetails = (pnr: string) => getBookingByPNR(getState(), pnr)?.details;

async function listAccountBookings(
  searchType: SearchType,
  page: number,
  size: number,
): Promise<AccountBookingsPage> {
  const { data, error } = await apolloClient.query({
    query: IdentityBookingsDocument,
    variables: { bookingSearchType: searchType, page, size },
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

/** By session, since another customer must not get this one's response. */
const loginsUnderWay = new Map<string, Promise<Booking | undefined>>();

/** After signing in, the account and the bookings tab load the same pages, and share the requests. */
function joinLogin(request: BookingRequest): Promise<Booking | undefined> {
  const key = [sessionEpoch, request.pnr, request.lastName].join();
  const login =
    loginsUnderWay.get(key) ?? logIntoBooking(request).finally(() => loginsUnderWay.delete(key));
  loginsUnderWay.set(key, login);
  return login;
}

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

type Listing = [searchType: SearchType, page: number, size: number];

/** If the customer has signed out meanwhile, the result is dropped, even if it is an error. */
async function listUnlessSignedOut<Rejection>(
  listing: Listing,
  rejectWithValue: (value: typeof SIGNED_OUT) => Rejection,
): Promise<AccountBookingsPage | Rejection> {
  const session = sessionEpoch;
  const [outcome] = await Promise.allSettled([listAccountBookings(...listing)]);
  if (sessionEpoch !== session) return rejectWithValue(SIGNED_OUT);
  if (outcome.status === 'rejected') throw outcome.reason;
  return outcome.value;
}

/** Lists a page of the account's bookings, without details. */
export const fetchAccountBookings = createAsyncThunk<
  AccountBookingsPage,
  PageRequest,
  ListingConfig
>(accountListing.type, ({ searchType, page = 1, limit = PAGE_SIZE }, { rejectWithValue }) =>
  listUnlessSignedOut([searchType, page, limit], rejectWithValue),
);

/** Lists the account's first page again, and removes bookings that it no longer contains. */
export const resyncAccountBookings = createAsyncThunk<
  AccountBookingsPage,
  Pick<PageRequest, 'searchType'>,
  ListingConfig
>(accountResync.type, ({ searchType }, { rejectWithValue }) =>
  listUnlessSignedOut([searchType, 1, PAGE_SIZE], rejectWithValue),
);

/** Loads the details of a page of the list: of all its bookings, or of none. */
export const fetchPaginatedBookingsDetails = createAsyncThunk<
  (FetchedDetails & { type: BookingType })[],
  PageRequest,
  { state: RootState }
>(detailsPage.type, ({ searchType, page = 1, limit = PAGE_SIZE }, { getState }) => {
  const sortType = searchType === SearchType.UPCOMING_BOOKINGS ? SortType.ASC : SortType.DESC;
  const rows = getSortedBookingsArray(getState().bookingsVireo, { searchType, sortType });
  return Promise.all(
    rows.slice((page - 1) * limit, page * limit).map(async ({ pnr, lastName, type }) => ({
      ...(await loadBooking({ pnr, lastName }, joinLogin)),
      type,
    })),
  );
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

/** Asks again for bookings and new tickets that couldn't be loaded. */
export const refreshOutdatedBookings =
  () =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const { bookingsVireo } = getState();
    for (const row of getBookingsArray(bookingsVireo, SearchType.UPCOMING_BOOKINGS)) {
      const { pnr, lastName, isOutdated } = row;
      if (isOutdated || unanswered.has(pnr)) void dispatch(fetchBookingDetails({ pnr, lastName }));
    }
  };

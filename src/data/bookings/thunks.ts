import type { TypedDocumentNode } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { createAsyncThunk } from '@reduxjs/toolkit';

import { getState } from '@/core/store/access';
import type { RootState } from '@/core/store/rootState';
import { apolloClient, fromCustomerIdentity } from '@/data/clients';
import { sessionEpoch } from '@/data/identity/sessionEpoch';

import { accountListing, accountResync, bookingDetails, detailsPage, SIGNED_OUT } from './actions';
import type { AccountBookingsPage, BookingRequest, FetchedDetails, PageRequest } from './actions';
import { IdentityBookingsDocument } from './documents/customerIdentity.generated';
import { BookingLoginDocument, GetTicketsDocument } from './documents/gateway.generated';
import type { BookingLoginMutationVariables } from './documents/gateway.generated';
import { legsOf } from './rules';
import { withoutGaps } from './rules/withoutGaps';
import { getBookingByPNR, getSortedBookingsArray } from './selectors';
import { SearchType, SortType } from './state';
import type { Booking, BookingType, StoredBooking } from './state';

const PAGE_SIZE = 10;

type ListingConfig = { rejectValue: typeof SIGNED_OUT };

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

async function logIntoBooking({ pnr, lastName }: BookingRequest): Promise<Booking | undefined> {
  const { data, error } = await apolloClient.mutate({
    mutation: BookingLoginDocument,
    variables: { reference: pnr, lastName },
    errorPolicy: 'all',
  });
  if (!data) throw error ?? new Error('The answer holds no data.');
  const booking = data.bookingLogin?.booking ?? undefined;
  const stored = getBookingByPNR(getState(), pnr)?.details;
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

/** Undefined if any part of the response failed. */
async function askWhole<Data>(
  mutation: TypedDocumentNode<Data, BookingLoginMutationVariables>,
  { pnr, lastName }: BookingRequest,
): Promise<Data | undefined> {
  try {
    const variables = { reference: pnr, lastName };
    return (await apolloClient.mutate({ mutation, variables })).data;
  } catch {
    return undefined;
  }
}

/** Nobody has a seat any more, so there are no tickets to wait for. */
const isCancelledForAll = (details: Booking) =>
  legsOf(details).every(leg => leg.products?.every(({ isCancelled }) => isCancelled));

/**
 * Returns booking and tickets after a change, or neither. An old ticket doesn't match a new seat,
 * but until then it still opens a gate.
 */
async function loadChangedBooking(
  request: BookingRequest,
  { details: stored }: StoredBooking,
): Promise<Pick<FetchedDetails, 'details' | 'tickets'>> {
  const [login, ticketLogin] = await Promise.all([
    askWhole(BookingLoginDocument, request),
    askWhole(GetTicketsDocument, request),
  ]);
  const details = login?.bookingLogin?.booking;
  if (!details) return { details: undefined };
  if (isCancelledForAll(details)) return { details, tickets: [] };
  if (!ticketLogin && stored?.tickets) return { details: undefined };
  const tickets = ticketLogin?.bookingLogin?.booking?.tickets?.filter(ticket => ticket !== null);
  return { details, tickets: tickets?.length ? tickets : (stored?.tickets ?? []) };
}

async function loadBooking(
  request: BookingRequest,
  logIn = logIntoBooking,
): Promise<FetchedDetails> {
  const stored = getBookingByPNR(getState(), request.pnr);
  const fetched = stored?.isOutdated
    ? await loadChangedBooking(request, stored)
    : { details: await logIn(request) };
  return { pnr: request.pnr, ...fetched };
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

export const fetchBookingDetails = createAsyncThunk<FetchedDetails, BookingRequest>(
  bookingDetails.type,
  // Never joins a running request, which may be older than the change that it is called after.
  request => loadBooking(request),
);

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
import { getValidPassengers } from './rules';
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
  // An answer without a list knows nothing of the account: that is not an account without bookings.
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

/** Undefined when anything of the answer failed. */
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

/**
 * Booking and tickets as they are after a change, or neither: beside a new seat an old ticket would be
 * wrong, and the old ones still open a gate.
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
  // Nobody needs a ticket for a cancelled trip.
  if (getValidPassengers(details).length === 0) return { details, tickets: [] };
  if (!ticketLogin && stored?.tickets) return { details: undefined };
  const tickets = ticketLogin?.bookingLogin?.booking?.tickets?.filter(ticket => ticket !== null);
  return { details, tickets: tickets?.length ? tickets : (stored?.tickets ?? []) };
}

async function loadBooking(request: BookingRequest): Promise<FetchedDetails> {
  const stored = getBookingByPNR(getState(), request.pnr);
  const fetched = stored?.isOutdated
    ? await loadChangedBooking(request, stored)
    : { details: await logIntoBooking(request) };
  return { pnr: request.pnr, ...fetched };
}

type Listing = [searchType: SearchType, page: number, size: number];

/** What comes back after a sign-out, list or failure, belongs to nobody any more. */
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

/** Lists one page of the account's bookings, without their details. */
export const fetchAccountBookings = createAsyncThunk<
  AccountBookingsPage,
  PageRequest,
  ListingConfig
>(accountListing.type, ({ searchType, page = 1, limit = PAGE_SIZE }, { rejectWithValue }) =>
  listUnlessSignedOut([searchType, page, limit], rejectWithValue),
);

/** Lists the account's first page anew and lets go of the bookings that it no longer holds. */
export const resyncAccountBookings = createAsyncThunk<
  AccountBookingsPage,
  Pick<PageRequest, 'searchType'>,
  ListingConfig
>(accountResync.type, ({ searchType }, { rejectWithValue }) =>
  listUnlessSignedOut([searchType, 1, PAGE_SIZE], rejectWithValue),
);

/** Loads a page of the list as the traveller sees it: all of its bookings, or none. */
export const fetchPaginatedBookingsDetails = createAsyncThunk<
  (FetchedDetails & { type: BookingType })[],
  PageRequest,
  { state: RootState }
>(detailsPage.type, ({ searchType, page = 1, limit = PAGE_SIZE }, { getState }) => {
  const sortType = searchType === SearchType.UPCOMING_BOOKINGS ? SortType.ASC : SortType.DESC;
  const rows = getSortedBookingsArray(getState().bookingsVireo, { searchType, sortType });
  return Promise.all(
    rows.slice((page - 1) * limit, page * limit).map(async ({ pnr, lastName, type }) => ({
      ...(await loadBooking({ pnr, lastName })),
      type,
    })),
  );
});

export const fetchBookingDetails = createAsyncThunk<FetchedDetails, BookingRequest>(
  bookingDetails.type,
  loadBooking,
);

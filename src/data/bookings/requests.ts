import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { logError } from '@/core/services/logError';
import { dispatch, getState } from '@/core/store/access';
import { apolloClient, fromCustomerIdentity } from '@/data/clients';
import { sessionEpoch } from '@/data/identity/sessionEpoch';

import { bookingDetails } from './actions';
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
import { getBookingByPNR } from './selectors';
import type { Booking } from './state';

export const findDetails = (pnr: string) => getBookingByPNR(getState(), pnr)?.details;

/** Counts how often the network or the traveller has returned. */
let returns = 0;

/** From now on nobody waits for what was sent before, since that may never be answered. */
export function noteReturn(): void {
  returns += 1;
}

/**
 * Equal requests that run at the same time share one response, but never between two customers. If
 * one from before a return fails, it is sent again, since that says nothing about now.
 */
function share<Request, Answer>(ask: (request: Request) => Promise<Answer>) {
  const underWay = new Map<string, Promise<Answer>>();
  return function join(request: Request): Promise<Answer> {
    const sent = { sessionEpoch, returns };
    const key = JSON.stringify([sent, request]);
    const answer =
      underWay.get(key) ??
      ask(request)
        .catch((error: unknown) => {
          if (sent.sessionEpoch !== sessionEpoch || sent.returns === returns) throw error;
          return join(request);
        })
        .finally(() => underWay.delete(key));
    underWay.set(key, answer);
    return answer;
  };
}

type Listing = Required<PageRequest>;

async function askForList({ searchType, page, limit }: Listing): Promise<AccountBookingsPage> {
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
const newestLogins = new Map<string, { login: number; booking?: Booking }>();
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
  if (login < (newestLogins.get(pnr)?.login ?? 0)) return undefined;
  const answered = data.bookingLogin?.booking ?? undefined;
  const stored = findDetails(pnr);
  const booking =
    answered && stored && CombinedGraphQLErrors.is(error)
      ? withoutGaps(answered, stored, error.errors)
      : answered;
  newestLogins.set(pnr, { login, booking });
  return booking;
}

/** After signing in, the account, the home tab and the bookings tab load the same pages. */
export const listAccountBookings = share(askForList);
export const joinLogin = share(logIntoBooking);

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
  const [trains, ticketLogin] = await Promise.all([load(loadTrains), load(loadTickets)]);
  // While the tickets were loading, a newer login may have brought other trains.
  const isNewest =
    JSON.stringify(trains?.details) === JSON.stringify(newestLogins.get(pnr)?.booking);
  const details = isNewest ? trains?.details : undefined;
  return { pnr, details, tickets: ticketLogin?.tickets ?? null, booked };
}

/**
 * Loads a booking, and its tickets if they are wanted or no longer valid for it. What is returned as
 * `tickets` decides which of the stored ones stay:
 *
 * - missing: nobody asked for them, since nothing has changed. All stay.
 * - null: they couldn't be loaded. Those that are still valid for the booking stay.
 * - a list with nulls: the service failed to return some. In their place, old ones that are still
 *   valid stay.
 * - a complete list: it replaces them.
 */
export async function loadBooking(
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

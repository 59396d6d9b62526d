import { createSlice, current, isDraft } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import { updateUser } from '@/data/customer/actions';

import {
  accountListing,
  accountResync,
  bookingDetails,
  BOOKINGS,
  detailsPage,
  SIGNED_OUT,
} from './actions';
import type { AccountBookingsPage, FetchedDetails } from './actions';
import { SAMPLE_BOOKING } from './constants';
import { getActiveLegs, getActiveLegsExcludingCancelled } from './rules/activeLegs';
import { addMissingTickets, renewBooking } from './rules/renewBooking';
import { BookingsLoadStatus, BookingType, initialBookingsState, listOf } from './state';
import type {
  Booking,
  BookingsList,
  BookingsState,
  SearchType,
  StoredBooking,
  Ticket,
} from './state';

type AddedBooking = { pnr: string; lastName: string; details: Booking; type?: BookingType };

function removeWhere(
  { bookings }: BookingsList,
  isGone: (b: StoredBooking, pnr: string) => boolean,
) {
  for (const [pnr, booking] of Object.entries(bookings)) {
    if (isGone(booking, pnr)) delete bookings[pnr];
  }
}

/**
 * Listed bookings now belong to the account, and keep the details loaded earlier. Those may be in the
 * other list: on the day of arrival the service can still call a trip upcoming.
 */
function storeListed(state: BookingsState, page: AccountBookingsPage) {
  const { bookings } = listOf(state, page.searchType);
  for (const item of page.bookings) {
    if (!item) continue;
    const known = [bookings, state.upcoming.bookings, state.past.bookings]
      .map(list => list[item.pnr])
      .find(booking => booking?.details);
    bookings[item.pnr] = {
      details: null,
      ...known,
      lastName: item.lastName,
      type: BookingType.ACCOUNT,
    };
  }
}

function storeDetails(booking: StoredBooking | undefined, fetched: FetchedDetails) {
  if (!booking) return;
  const { details: stored, isOutdated } = isDraft(booking) ? current(booking) : booking;
  const { tickets } = fetched;
  const renewed = fetched.details
    ? renewBooking({ details: stored, isOutdated }, fetched.details, tickets)
    : {
        details: stored && addMissingTickets(stored, tickets ?? [], fetched.booked ?? null),
        isOutdated,
      };
  // Nothing is written or drawn again for what the phone knew already.
  if (JSON.stringify(renewed.details) !== JSON.stringify(stored)) booking.details = renewed.details;
  if (renewed.isOutdated) booking.isOutdated = true;
  else delete booking.isOutdated;
  if (!hasFailed(fetched)) delete booking.mayBeExchanged;
}

/** A booking can be in both lists, until it is filed again. */
function storeInBoth({ upcoming, past }: BookingsState, fetched: FetchedDetails) {
  for (const { bookings } of [upcoming, past]) storeDetails(bookings[fetched.pnr], fetched);
}

/** A booking that the service doesn't have isn't a failure, and then nobody asked for tickets. */
const hasFailed = ({ details, tickets }: FetchedDetails) => !details && tickets === null;

/** Null is a ticket that the service failed to return. */
type AddedTickets = { pnr: string; tickets: (Ticket | null)[] };

/**
 * Replaces the stored tickets only if the response is complete. Otherwise a ticket that still opens
 * a gate could be lost.
 */
function storeTickets({ bookings }: BookingsList, { pnr, tickets }: AddedTickets) {
  const details = bookings[pnr]?.details;
  if (!details) return;
  const stored = details.tickets ?? [];
  const given = tickets.filter(ticket => ticket !== null);
  if (given.length === 0 && stored.length > 0) return;
  details.tickets = given.length === tickets.length ? given : renewTickets(stored, given);
}

/** Keeps the order, since the outbound ticket is shown before the return. */
function renewTickets(stored: Ticket[], given: Ticket[]): Ticket[] {
  const renewed = new Map([...stored, ...given].map(ticket => [ticket.ticketNumber, ticket]));
  return [...renewed.values()];
}

function forgetAccount(state: BookingsState) {
  for (const list of [state.upcoming, state.past]) {
    removeWhere(list, ({ type }) => type !== BookingType.MANUAL);
  }
  delete state.customerId;
  delete state.customerEmail;
}

/** A booking without details has no legs that could have arrived, so it stays. */
function moveArrivedToPast(
  { upcoming, past }: BookingsState,
  now: Date,
  fresh: ReadonlySet<string>,
) {
  // Reads the plain state: going through the draft for 200 bookings would take longer than all the
  // rules.
  for (const [pnr, booking] of Object.entries(current(upcoming).bookings)) {
    if (!booking.details || getActiveLegs(booking, now)) continue;
    delete upcoming.bookings[pnr];
    // The account can list a past trip again as upcoming.
    const isKnown = fresh.has(pnr) || past.bookings[pnr];
    past.bookings[pnr] = isKnown ? booking : { ...booking, mayBeExchanged: true };
  }
}

/**
 * If the phone's clock was fast, these were moved too early. The account may list them again. A
 * cancelled trip that the account calls past stays there.
 */
function bringActiveBack({ upcoming, past }: BookingsState, now: Date) {
  for (const [pnr, booking] of Object.entries(current(past).bookings)) {
    if (!booking.details || !getActiveLegsExcludingCancelled(booking, now)) continue;
    delete past.bookings[pnr];
    const listed = upcoming.bookings[pnr];
    const details = { ...booking.details, ...listed?.details };
    upcoming.bookings[pnr] = { ...booking, ...listed, details };
  }
}

/** `fetched` is what the service has just said. */
function fileByLegs(state: BookingsState, fetched: FetchedDetails[] = []) {
  const now = new Date();
  const fresh = new Set(fetched.filter(answer => !hasFailed(answer)).map(({ pnr }) => pnr));
  moveArrivedToPast(state, now, fresh);
  bringActiveBack(state, now);
}

const bookingsSlice = createSlice({
  name: BOOKINGS,
  initialState: initialBookingsState,
  reducers: {
    addManualBooking({ upcoming }, { payload }: PayloadAction<AddedBooking>) {
      const { pnr, lastName, details, type = BookingType.MANUAL } = payload;
      const stored = upcoming.bookings[pnr];
      if (stored?.details) {
        Object.assign(stored, { lastName, type });
        storeDetails(stored, { pnr, details, tickets: details.tickets ?? null });
      } else {
        upcoming.bookings[pnr] = { details, lastName, type };
      }
    },
    addTicketsToBooking({ upcoming }, { payload }: PayloadAction<AddedTickets>) {
      storeTickets(upcoming, payload);
    },
    /** Nobody knows yet what has changed. The next load brings the booking with its tickets. */
    bookingChanged({ upcoming, past }, { payload }: PayloadAction<{ pnr: string }>) {
      for (const { bookings } of [upcoming, past]) {
        const booking = bookings[payload.pnr];
        if (booking) booking.isOutdated = true;
      }
    },
    /** The trip may have moved to the other list since the traveller opened it. */
    removeBooking(state, { payload }: PayloadAction<{ pnr: string; searchType: SearchType }>) {
      const { pnr, searchType } = payload;
      const lists = [listOf(state, searchType), state.upcoming, state.past];
      delete lists.find(({ bookings }) => bookings[pnr])?.bookings[pnr];
    },
    resetAccountBookings: forgetAccount,
    cleanUnloadedBookings({ upcoming, past }) {
      for (const list of [past, upcoming]) removeWhere(list, ({ details }) => !details);
    },
    removeSampleBooking({ upcoming, past }) {
      const { pnr: sample, lastName } = SAMPLE_BOOKING;
      for (const list of [past, upcoming]) {
        removeWhere(list, (booking, pnr) => pnr === sample && booking.lastName === lastName);
      }
    },
    moveUpcomingToPast: state => fileByLegs(state),
  },
  extraReducers: builder =>
    builder
      .addCase(updateUser, (state, { payload }) => {
        const customerId = payload.data?.customerId;
        if (!customerId) return;
        // Another customer has signed in after the session was lost, and must not see these.
        if (state.customerId && state.customerId !== customerId) forgetAccount(state);
        state.customerId = customerId;
        state.customerEmail = payload.data?.email ?? undefined;
      })
      .addCase(accountListing.fulfilled, (state, { payload, meta }) => {
        storeListed(state, payload);
        // Otherwise new details follow. An arrived trip may have been exchanged for another day.
        if (meta.arg.isSilent) fileByLegs(state);
      })
      .addCase(accountListing.rejected, (state, { payload, meta }) => {
        if (payload === SIGNED_OUT || meta.arg.isSilent) return;
        listOf(state, meta.arg.searchType).status = BookingsLoadStatus.ERROR;
      })
      .addCase(accountResync.fulfilled, (state, { payload }) => {
        // The account no longer lists trips that have arrived, but they aren't gone.
        fileByLegs(state);
        const list = listOf(state, payload.searchType);
        const listed = new Set(payload.bookings.flatMap(item => item?.pnr ?? []));
        // Only a page with all bookings of the account shows which ones are gone.
        if (payload.totalItems === listed.size) {
          removeWhere(list, ({ type }, pnr) => type === BookingType.ACCOUNT && !listed.has(pnr));
        }
        storeListed(state, payload);
      })
      .addCase(detailsPage.pending, (state, { meta }) => {
        listOf(state, meta.arg.searchType).status = BookingsLoadStatus.LOADING;
      })
      .addCase(detailsPage.rejected, (state, { meta }) => {
        listOf(state, meta.arg.searchType).status = BookingsLoadStatus.ERROR;
        fileByLegs(state);
      })
      .addCase(detailsPage.fulfilled, (state, { payload, meta }) => {
        for (const fetched of payload) storeInBoth(state, fetched);
        const list = listOf(state, meta.arg.searchType);
        list.status = payload.some(hasFailed) ? BookingsLoadStatus.ERROR : BookingsLoadStatus.NONE;
        fileByLegs(state, payload);
      })
      .addCase(bookingDetails.fulfilled, (state, { payload }) => {
        storeInBoth(state, payload);
        fileByLegs(state, [payload]);
      }),
});

export const {
  addManualBooking,
  addTicketsToBooking,
  bookingChanged,
  cleanUnloadedBookings,
  moveUpcomingToPast,
  removeBooking,
  removeSampleBooking,
  resetAccountBookings,
} = bookingsSlice.actions;

export const bookingsReducer = bookingsSlice.reducer;

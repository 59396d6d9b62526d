import { createSlice, current } from '@reduxjs/toolkit';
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
import { getActiveLegs } from './rules/activeLegs';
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

/** Listed bookings belong to the account from now on, and keep what was loaded for them. */
function storeListed({ bookings }: BookingsList, page: AccountBookingsPage) {
  for (const item of page.bookings) {
    if (!item) continue;
    bookings[item.pnr] = {
      details: null,
      ...bookings[item.pnr],
      lastName: item.lastName,
      type: BookingType.ACCOUNT,
    };
  }
}

/** An answer without tickets may be older than the change that it should bring. */
function storeDetails(booking: StoredBooking | undefined, { details, tickets }: FetchedDetails) {
  if (!booking || !details || (booking.isOutdated && !tickets)) return;
  booking.details = { ...booking.details, ...details };
  if (tickets) booking.details.tickets = tickets.length > 0 ? tickets : undefined;
  delete booking.isOutdated;
}

/** Null stands for a ticket that the service failed to give. */
type AddedTickets = { pnr: string; tickets: (Ticket | null)[] };

/** Only a whole answer replaces the stored tickets: what it lacks may still open a gate. */
function storeTickets({ bookings }: BookingsList, { pnr, tickets }: AddedTickets) {
  const details = bookings[pnr]?.details;
  if (!details) return;
  const stored = details.tickets ?? [];
  const given = tickets.filter(ticket => ticket !== null);
  if (given.length === 0 && stored.length > 0) return;
  details.tickets = given.length === tickets.length ? given : renewTickets(stored, given);
}

/** The order stays, since the way out is shown before the way back. */
function renewTickets(stored: Ticket[], given: Ticket[]): Ticket[] {
  const renewed = new Map([...stored, ...given].map(ticket => [ticket.ticketNumber, ticket]));
  return [...renewed.values()];
}

function forgetAccount(state: BookingsState) {
  for (const list of [state.upcoming, state.past]) {
    removeWhere(list, ({ type }) => type !== BookingType.MANUAL);
  }
  delete state.customerId;
}

/** A booking without details has no legs that could have arrived, so it stays. */
function moveArrivedToPast({ upcoming, past }: BookingsState, now: Date) {
  // Reading 200 bookings through the draft would cost more than all the rules.
  for (const [pnr, booking] of Object.entries(current(upcoming).bookings)) {
    if (!booking.details || getActiveLegs(booking, now)) continue;
    delete upcoming.bookings[pnr];
    past.bookings[pnr] = booking;
  }
}

/** A phone whose clock was ahead has taken them for arrived; the account may list them again. */
function bringActiveBack({ upcoming, past }: BookingsState, now: Date) {
  for (const [pnr, booking] of Object.entries(current(past).bookings)) {
    if (!booking.details || !getActiveLegs(booking, now)) continue;
    delete past.bookings[pnr];
    const listed = upcoming.bookings[pnr];
    const details = { ...booking.details, ...listed?.details };
    upcoming.bookings[pnr] = { ...booking, ...listed, details };
  }
}

function fileByLegs(state: BookingsState) {
  const now = new Date();
  moveArrivedToPast(state, now);
  bringActiveBack(state, now);
}

const bookingsSlice = createSlice({
  name: BOOKINGS,
  initialState: initialBookingsState,
  reducers: {
    addManualBooking({ upcoming }, { payload }: PayloadAction<AddedBooking>) {
      const { pnr, lastName, details, type = BookingType.MANUAL } = payload;
      upcoming.bookings[pnr] = { details, lastName, type };
    },
    addTicketsToBooking({ upcoming }, { payload }: PayloadAction<AddedTickets>) {
      storeTickets(upcoming, payload);
    },
    addPastTicketsToBooking({ past }, { payload }: PayloadAction<AddedTickets>) {
      storeTickets(past, payload);
    },
    /** A trip may have arrived since the traveller opened it, so both lists are asked. */
    removeTicketsFromBooking({ upcoming, past }, { payload }: PayloadAction<{ pnr: string }>) {
      for (const { bookings } of [upcoming, past]) delete bookings[payload.pnr]?.details?.tickets;
    },
    /** It was changed elsewhere. The next loading brings booking and tickets, or leaves both. */
    bookingChanged({ upcoming, past }, { payload }: PayloadAction<{ pnr: string }>) {
      for (const { bookings } of [upcoming, past]) {
        const booking = bookings[payload.pnr];
        if (booking) booking.isOutdated = true;
      }
    },
    removeBooking(state, { payload }: PayloadAction<{ pnr: string; searchType: SearchType }>) {
      delete listOf(state, payload.searchType).bookings[payload.pnr];
    },
    resetAccountBookings: forgetAccount,
    cleanUnloadedBookings({ upcoming, past }) {
      for (const list of [past, upcoming]) removeWhere(list, ({ details }) => !details);
    },
    moveUpcomingToPast: fileByLegs,
  },
  extraReducers: builder =>
    builder
      .addCase(updateUser, (state, { payload }) => {
        const customerId = payload.data?.customerId;
        if (!customerId) return;
        // Somebody else has signed in after a lost session, and mustn't see these.
        if (state.customerId && state.customerId !== customerId) forgetAccount(state);
        state.customerId = customerId;
      })
      .addCase(accountListing.fulfilled, (state, { payload }) => {
        storeListed(listOf(state, payload.searchType), payload);
      })
      .addCase(accountListing.rejected, (state, { payload, meta }) => {
        if (payload === SIGNED_OUT) return;
        listOf(state, meta.arg.searchType).status = BookingsLoadStatus.ERROR;
      })
      .addCase(accountResync.fulfilled, (state, { payload }) => {
        const list = listOf(state, payload.searchType);
        const listed = new Set(payload.bookings.flatMap(item => item?.pnr ?? []));
        // Only a page that names every booking of the account tells which ones are gone.
        if (payload.totalItems === listed.size) {
          removeWhere(list, ({ type }, pnr) => type === BookingType.ACCOUNT && !listed.has(pnr));
        }
        storeListed(list, payload);
      })
      .addCase(detailsPage.pending, (state, { meta }) => {
        listOf(state, meta.arg.searchType).status = BookingsLoadStatus.LOADING;
      })
      .addCase(detailsPage.rejected, (state, { meta }) => {
        listOf(state, meta.arg.searchType).status = BookingsLoadStatus.ERROR;
      })
      .addCase(detailsPage.fulfilled, (state, { payload, meta }) => {
        const list = listOf(state, meta.arg.searchType);
        for (const fetched of payload) storeDetails(list.bookings[fetched.pnr], fetched);
        list.status = BookingsLoadStatus.NONE;
        fileByLegs(state);
      })
      .addCase(bookingDetails.fulfilled, ({ upcoming, past }, { payload }) => {
        for (const { bookings } of [upcoming, past]) storeDetails(bookings[payload.pnr], payload);
      }),
});

export const {
  addManualBooking,
  addPastTicketsToBooking,
  addTicketsToBooking,
  bookingChanged,
  cleanUnloadedBookings,
  moveUpcomingToPast,
  removeBooking,
  removeTicketsFromBooking,
  resetAccountBookings,
} = bookingsSlice.actions;

export const bookingsReducer = bookingsSlice.reducer;

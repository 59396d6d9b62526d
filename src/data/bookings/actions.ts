import { createAction } from '@reduxjs/toolkit';

import type { Booking, BookingType, SearchType, Ticket } from './state';

/** The slice's name, which is also the key of the bookings in the store. */
export const BOOKINGS = 'bookingsVireo';

export type AccountBookingsPage = {
  searchType: SearchType;
  bookings: ({ pnr: string; lastName: string } | null)[];
  totalItems: number;
};

export type FetchedDetails = {
  pnr: string;
  details: Booking | undefined;
  /** `loadBooking` says what it means if the list or a ticket is missing or null. */
  tickets?: (Ticket | null)[] | null;
  /** What was stored when the tickets were asked for. Without details, they are for that booking. */
  booked?: Booking | null;
};
export type PageRequest = { searchType: SearchType; page?: number; limit?: number };
export type ListingRequest = PageRequest & {
  /** Nobody waits for the list, so nobody is told if it fails. */
  isSilent?: boolean;
};
export type DetailsPageRequest = PageRequest & {
  /** Leaves out the page itself, and brings what has never been loaded. */
  onlyMissing?: boolean;
};
export type BookingRequest = { pnr: string; lastName: string };
export type DetailsRequest = BookingRequest & {
  /** Whether to load the tickets too, even if nothing has changed. */
  withTickets?: boolean;
};

/** The customer signed out while the request was running. */
export const SIGNED_OUT = 'signedOut';

/**
 * The actions of the thunks. They are defined here because the thunks use the clients, and the
 * clients use the store: importing the thunks from the slice would be circular.
 */
const outcomesOf = <Request, Result>(thunk: string) => ({
  type: `${BOOKINGS}/${thunk}`,
  pending: createAction(`${BOOKINGS}/${thunk}/pending`, (arg: Request) => ({
    payload: undefined,
    meta: { arg },
  })),
  fulfilled: createAction(`${BOOKINGS}/${thunk}/fulfilled`, (payload: Result, arg: Request) => ({
    payload,
    meta: { arg },
  })),
  rejected: createAction(
    `${BOOKINGS}/${thunk}/rejected`,
    (payload: typeof SIGNED_OUT | undefined, arg: Request) => ({ payload, meta: { arg } }),
  ),
});

export const accountListing = outcomesOf<ListingRequest, AccountBookingsPage>(
  'fetchAccountBookings',
);
export const accountResync = outcomesOf<Pick<PageRequest, 'searchType'>, AccountBookingsPage>(
  'resyncAccountBookings',
);
export const detailsPage = outcomesOf<
  DetailsPageRequest,
  (FetchedDetails & { type: BookingType })[]
>('fetchPaginatedBookingsDetails');
export const bookingDetails = outcomesOf<DetailsRequest, FetchedDetails>('fetchBookingDetails');

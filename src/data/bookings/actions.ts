import { createAction } from '@reduxjs/toolkit';

import type { Booking, BookingType, SearchType, Ticket } from './state';

/** Under this name the reducer answers; the store keeps the bookings under the same key. */
export const BOOKINGS = 'bookingsVireo';

export type AccountBookingsPage = {
  searchType: SearchType;
  bookings: ({ pnr: string; lastName: string } | null)[];
  totalItems: number;
};

export type FetchedDetails = {
  pnr: string;
  details: Booking | undefined;
  /** Given when the booking was out of date: its tickets as they are now. */
  tickets?: Ticket[];
};
export type PageRequest = { searchType: SearchType; page?: number; limit?: number };
export type BookingRequest = { pnr: string; lastName: string };

/** The customer signed out while the answer was on its way. */
export const SIGNED_OUT = 'signedOut';

/**
 * What the reducer hears of a thunk. The thunks themselves use the clients, which use the store: a
 * slice that imported them would close that circle.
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

export const accountListing = outcomesOf<PageRequest, AccountBookingsPage>('fetchAccountBookings');
export const accountResync = outcomesOf<Pick<PageRequest, 'searchType'>, AccountBookingsPage>(
  'resyncAccountBookings',
);
export const detailsPage = outcomesOf<PageRequest, (FetchedDetails & { type: BookingType })[]>(
  'fetchPaginatedBookingsDetails',
);
export const bookingDetails = outcomesOf<BookingRequest, FetchedDetails>('fetchBookingDetails');

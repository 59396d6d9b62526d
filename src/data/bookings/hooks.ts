/*
 * Ties each booking operation to its document and types, so that components pass only options. The
 * two identity queries are directed to the customer identity service, one through its context and
 * the other through a shared hook. The remaining hooks add no context of their own.
 */
import { useLazyQuery, useMutation, useQuery } from '@apollo/client/react';
import type { SkipToken } from '@apollo/client/react';

import { fromCustomerIdentity } from '@/data/clients';
import { useIdentityLazyQuery } from '@/data/clients/useIdentityLazyQuery';

import { IdentityBookingsDocument } from './documents/customerIdentity.generated';
import type {
  IdentityBookingsQuery,
  IdentityBookingsQueryVariables,
} from './documents/customerIdentity.generated';
import {
  BookingLoginDocument,
  GetBookingAccessTokenDocument,
  GetTicketsDocument,
  HotelDocument,
} from './documents/gateway.generated';
import type {
  BookingLoginMutation,
  BookingLoginMutationVariables,
  GetBookingAccessTokenMutation,
  GetBookingAccessTokenMutationVariables,
  GetTicketsMutation,
  GetTicketsMutationVariables,
  HotelQuery,
  HotelQueryVariables,
} from './documents/gateway.generated';

/** A caller's own context replaces this one completely. */
export const useIdentityBookingsQuery = (
  options?: useQuery.Options<IdentityBookingsQuery, IdentityBookingsQueryVariables>,
) => useQuery(IdentityBookingsDocument, { ...fromCustomerIdentity, ...options });

/**
 * Unlike the query above, this leaves the choice of service to the shared hook and passes the
 * options on as they are.
 */
export const useIdentityBookingsLazyQuery = (
  options?: useLazyQuery.Options<IdentityBookingsQuery, IdentityBookingsQueryVariables>,
) => useIdentityLazyQuery(IdentityBookingsDocument, options);

/**
 * Sends nothing on render, only when the returned function is called.
 */
export const useBookingLoginMutation = (
  options?: useMutation.Options<BookingLoginMutation, BookingLoginMutationVariables>,
) => useMutation(BookingLoginDocument, options);

export const useGetBookingAccessTokenMutation = (
  options?: useMutation.Options<
    GetBookingAccessTokenMutation,
    GetBookingAccessTokenMutationVariables
  >,
) => useMutation(GetBookingAccessTokenDocument, options);

/** Tickets that come with errors can still open a gate. */
export const useGetTicketsMutation = (
  options?: useMutation.Options<GetTicketsMutation, GetTicketsMutationVariables>,
) => useMutation(GetTicketsDocument, { errorPolicy: 'all', ...options });

/**
 * The options are passed on without a spread, because spreading the skip token would turn it into
 * an empty object and the query would run. Partial data is ruled out by type, so callers needn't
 * expect incomplete hotels.
 */
export const useHotelQuery = (
  options:
    | SkipToken
    | (useQuery.Options<HotelQuery, HotelQueryVariables> & { returnPartialData?: false }),
) => useQuery(HotelDocument, options);

/**
 * For a hotel that is requested on demand, while useHotelQuery asks as soon as it renders without
 * the skip token.
 */
export const useHotelLazyQuery = (
  options?: useLazyQuery.Options<HotelQuery, HotelQueryVariables>,
) => useLazyQuery(HotelDocument, options);

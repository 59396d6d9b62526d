/*
 * Requests the tickets of one booking, and removes those of one booking from the store. The
 * request is announced first and then ends in an action with the tickets or with the error. Its
 * promise carries no result, so callers learn the outcome from the store.
 */
import { GENERIC_TICKET_SEGMENT } from '@/data/bookings/constants';
import { apiClient } from '@/data/clients/apiClient';
import { ENDPOINTS } from '@/data/clients/endpoints';

import type { AppDispatch } from '../../access';
import { readAnswer } from '../../readAnswer';
import type { RootState } from '../../rootState';
import { ACTION } from '../../vocabulary';
import { receivedTickets, requestingTickets, requestTicketsFailed } from './actions';

type TicketsAnswer = { tickets?: unknown[]; arrivalTimeAtStation?: unknown[] };

const getTicketsAddress = (pnr: string, lastName: string, locale: string) => {
  const { url, basePath } = ENDPOINTS.bookings;
  // Encoded because a surname may hold characters that would break the path: 'a b' becomes
  // 'a%20b'.
  const surname = encodeURIComponent(lastName);
  return `${url}${basePath}/tickets/${GENERIC_TICKET_SEGMENT}/${pnr}/${surname}?locale=${locale}`;
};

export const requestTickets =
  (pnr: string, lastName: string, locale: string) =>
  async (dispatch: AppDispatch): Promise<void> => {
    dispatch(requestingTickets());
    try {
      const response = await apiClient.get(getTicketsAddress(pnr, lastName, locale));
      // Either list may be missing and then becomes empty, which the reducer's `Object.entries`
      // relies on.
      const { tickets, arrivalTimeAtStation } = readAnswer<TicketsAnswer>(response);
      dispatch(
        receivedTickets({
          pnr,
          tickets: tickets ?? [],
          arrivalTimeAtStation: arrivalTimeAtStation ?? [],
        }),
      );
    } catch (error) {
      dispatch(requestTicketsFailed(error));
    }
  };

/**
 * Builds a new record and leaves the given one alone, as state must not be changed here: { A: 1,
 * B: 2 } without 'A' gives { B: 2 }, and null gives {}.
 */
const without = <Value>(records: Record<string, Value> | null, pnr: string) =>
  Object.fromEntries(Object.entries(records ?? {}).filter(([key]) => key !== pnr));

export const removeTicket =
  (pnr: string) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    // All three are filtered together, so that `allIds` keeps matching the keys of `ticketsData`.
    const { allIds, ticketsData, ticketsIndexLookup } = getState().tickets;
    dispatch({
      type: ACTION.REMOVE_TICKET,
      allIds: allIds.filter(id => id !== pnr),
      ticketsData: without(ticketsData, pnr),
      ticketsIndexLookup: without(ticketsIndexLookup, pnr),
    });
  };

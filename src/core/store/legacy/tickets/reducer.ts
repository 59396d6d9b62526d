/*
 * Files tickets and arrival times by booking and follows the request with flags. Removing and
 * resetting bring records that were worked out beforehand, so the reducer only copies them. On
 * restore the saved fields are laid over the state, but the loading flag is forced to false, since
 * a request doesn't survive a restart.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { UnknownAction } from '@reduxjs/toolkit';

import { storeRestored } from '../../restored';
import { ACTION } from '../../vocabulary';
import {
  receivedTickets,
  requestingTickets,
  requestTicketsFailed,
  setPassbookOpenedStatus,
  setTicketsIndexLookup,
} from './actions';
import { initialTickets } from './state';
import type { TicketsState } from './state';

type RemainingTickets = UnknownAction &
  Pick<TicketsState, 'allIds' | 'ticketsData' | 'ticketsIndexLookup'>;

/**
 * Takes just these three fields from the action, which keeps its `type` out of the state.
 */
const keepRemaining = (
  state: TicketsState,
  { allIds, ticketsData, ticketsIndexLookup }: RemainingTickets,
) => ({ ...state, allIds, ticketsData, ticketsIndexLookup });

/** The tickets of older versions. Today's are stored with their booking. */
export default createReducer(initialTickets, builder =>
  builder
    .addCase(storeRestored, (state, { payload }) => ({
      ...state,
      ...payload.tickets,
      isRequestingTickets: false,
    }))
    .addCase(requestingTickets, state => {
      state.isRequestingTickets = true;
    })
    .addCase(requestTicketsFailed, state => {
      state.isRequestingTickets = false;
      // Also lowered after an earlier success, although the tickets received then stay in
      // `ticketsData`.
      state.hasReceivedTickets = false;
    })
    .addCase(receivedTickets, (state, { payload: { pnr, tickets, arrivalTimeAtStation } }) => {
      state.isRequestingTickets = false;
      state.hasReceivedTickets = true;
      state.ticketsData[pnr] = { tickets };
      // Turns the list into a record keyed by position: ['a', 'b'] becomes { 0: 'a', 1: 'b' }.
      state.arrivalTimeAtStation[pnr] = Object.fromEntries(Object.entries(arrivalTimeAtStation));
      // Derived from the record, so a second answer for the same booking adds no duplicate.
      state.allIds = Object.keys(state.ticketsData);
    })
    .addCase(setPassbookOpenedStatus, (state, { status }) => {
      state.hasOpenedPassbook = status;
    })
    .addCase(setTicketsIndexLookup, (state, { payload: { pnr, index } }) => {
      // Spreading null gives an empty object, so the first index needs no case of its own.
      state.ticketsIndexLookup = { ...state.ticketsIndexLookup, [pnr]: index };
    })
    .addCase(ACTION.REMOVE_TICKET, keepRemaining)
    .addCase(ACTION.RESET_TICKETS, keepRemaining),
);

/*
 * Describes a ticket request and two settings. Actions made with `plainAction` hold `err` or
 * `status` directly, the others a `payload`.
 */
import { createAction } from '@reduxjs/toolkit';

import { plainAction } from '../../plainAction';
import { ACTION } from '../../vocabulary';

/**
 * The reference comes from the caller of the request, and the reducer files both lists under it.
 */
type TicketsAnswer = { pnr: string; tickets: unknown[]; arrivalTimeAtStation: unknown[] };

export const requestingTickets = createAction(ACTION.REQUESTING_TICKETS);
export const receivedTickets = createAction<TicketsAnswer>(ACTION.RECEIVED_TICKETS);

export const requestTicketsFailed = plainAction(
  ACTION.REQUESTING_TICKETS_FAILED,
  (err: unknown) => ({ err }),
);

export const setTicketsIndexLookup = createAction<{ pnr: string; index: number }>(
  ACTION.SET_TICKETS_INDEX_LOOKUP,
);

export const setPassbookOpenedStatus = plainAction(
  ACTION.SET_PASSBOOK_OPENED_STATUS,
  (status: boolean) => ({ status }),
);

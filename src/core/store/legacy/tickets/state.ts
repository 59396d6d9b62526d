/** All records are keyed by booking reference. */
export type TicketsState = {
  isRequestingTickets: boolean;
  hasReceivedTickets: boolean;
  hasOpenedPassbook: boolean;
  ticketsData: Record<string, { tickets: unknown[] }>;
  /**
   * The inner key is the entry's position in the received list.
   */
  arrivalTimeAtStation: Record<string, Record<string, unknown>>;
  /**
   * Null until an index is set; removing a ticket turns null into an empty record.
   */
  ticketsIndexLookup: Record<string, number> | null;
  allIds: string[];
};

export const initialTickets: TicketsState = {
  isRequestingTickets: false,
  hasReceivedTickets: false,
  hasOpenedPassbook: false,
  ticketsData: {},
  arrivalTimeAtStation: {},
  ticketsIndexLookup: null,
  allIds: [],
};

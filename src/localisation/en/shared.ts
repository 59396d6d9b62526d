/** Texts used by keys of several groups. */
export const BOOKING_REFERENCE = 'Booking reference';

export const COLLECT_POINTS =
  'Collect points every time you travel to spend on free Corvanta tickets, discounts or upgrades, and enjoy exclusive deals and offers throughout the year.';

/**
 * Names no number of minutes, so it holds for any arrival time printed on a ticket.
 */
export const CHECK_TICKET_FOR_ARRIVAL =
  'Check your ticket to see when you should arrive at the station.';

/**
 * Speaks of checks closing, not of arriving; the journey texts use it for business travellers.
 */
export const CHECK_TICKET_FOR_GATES = 'Check your ticket to see when ticket checks close.';

/**
 * Names no cause or screen, so any failed request can show it.
 */
export const TECHNICAL_PROBLEM =
  'Sorry, we’re having a few technical problems so we can’t process your request at the moment. Please try again a little later.';

/** Texts that stand under keys of several groups. */
export const BOOKING_REFERENCE = 'Booking reference';

export const COLLECT_POINTS =
  'Collect points every time you travel and spend them on free tickets, discounts and upgrades. Enjoy special offers all year round, too.';

export const CHECK_TICKET_FOR_ARRIVAL =
  'Check your ticket to see when you should arrive at the station.';

export const CHECK_TICKET_FOR_GATES = 'Check your ticket to see when ticket checks close.';

export const TECHNICAL_PROBLEM =
  'Sorry, we can’t save your details because of a technical problem. Please try again later.';

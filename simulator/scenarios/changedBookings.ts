/*
 * Changes bookings on the operator's side, so that what the phone has stored is out of date. Small
 * functions from booking to booking do the work and can be combined: new tickets for a later day
 * are withNewTickets applied to the result of onNextDay. The last entry changes no booking itself
 * and only breaks the requests that would load a change made by hand.
 */
import type { Booking } from '@/data/bookings/state';

import { postpone } from '../bookings/exchange';
import { changeLegs, changePlaces, givenUp } from '../bookings/places';
import type { Scenario } from './scenario';

/**
 * Takes only the way out from the postponed booking. Everything else, including the way back,
 * comes from the original.
 */
const onNextDay = (booking: Booking): Booking => ({
  ...booking,
  outbound: postpone(booking, 1).outbound,
});

/**
 * Appends a digit, so a ticket number 123 becomes 1231 and no longer equals the one stored on the
 * phone.
 */
const withNewTickets = (booking: Booking) =>
  changeLegs(booking, leg =>
    changePlaces(leg, place => ({ ...place, ticketNumber: `${place.ticketNumber}1` })),
  );

/**
 * givenUp is spread last so that its values replace those of the place. The legs themselves stay
 * in the booking.
 */
const withoutWayOut = (booking: Booking): Booking => ({
  ...booking,
  outbound: booking.outbound.map(leg => changePlaces(leg, place => ({ ...place, ...givenUp }))),
});

/** The return trip of the customer with a single one. Download its tickets first. */
const ofReturnTrip = (change: (booking: Booking) => Booking) => ({ TRPH72: change });

/** Changes that the phone doesn't know of. */
export const changedBookings = {
  'exchanged-elsewhere': {
    title: 'Exchanged elsewhere',
    description:
      'TRPH72 leaves a day later, with the same ticket numbers. The home tab shows the new day and loads the tickets.',
    bookings: ofReturnTrip(onNextDay),
  },
  'exchanged-for-new-tickets': {
    title: 'Exchanged elsewhere for new tickets',
    description: 'TRPH72 leaves a day later, and all its tickets have new numbers.',
    bookings: ofReturnTrip(booking => withNewTickets(onNextDay(booking))),
  },
  'exchanged-tickets-late': {
    title: 'Exchanged elsewhere, tickets late',
    description:
      'TRPH72 leaves a day later, but tickets take 20 seconds. The home tab offers to download them. Only the one for the way back is there.',
    bookings: ofReturnTrip(onNextDay),
    faults: [{ service: 'gateway', operation: 'getTickets', kind: 'delay', ms: 20_000 }],
  },
  'refunded-elsewhere': {
    title: 'Way out refunded elsewhere',
    description: 'TRPH72 only has its way back left. The ticket for the way out is gone.',
    bookings: ofReturnTrip(withoutWayOut),
  },
  'change-not-loaded': {
    title: 'Changes can’t be loaded',
    description:
      'The operator’s pages change a booking, but the app can’t load it afterwards. The old ticket opens with a notice.',
    faults: [
      { service: 'gateway', operation: 'bookingLogin', kind: 'drop' },
      { service: 'gateway', operation: 'getTickets', kind: 'drop' },
    ],
  },
} satisfies Record<string, Scenario>;

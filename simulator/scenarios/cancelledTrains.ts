/*
 * Builds scenarios in which trains of a known booking are cancelled or disrupted. Each entry maps
 * a booking reference to a function that returns a changed copy, and some also move the clock to a
 * moment when the change matters. The functions touch only the outbound legs, so a way back stays
 * as it was.
 */
import { AOP } from '@/data/bookings/constants';
import type { Booking, Leg } from '@/data/bookings/state';

import { changePlaces } from '../bookings/places';
import { momentsOfTrip } from '../samples/singleTrips';
import type { Scenario } from './scenario';

/**
 * The cancellation is marked on the places, not on the leg. drawTickets leaves out products with
 * isCancelled, so a cancelled train gets no new tickets while the other legs keep theirs.
 */
const cancel = (leg: Leg): Leg =>
  changePlaces(leg, place => ({
    ...place,
    isCancelled: true,
    isRebookOFEActive: true,
    exchangeOverrideReason: AOP.CANCELLATION_PRR,
  }));

/** Cancels the train at this position of the way out. */
const withoutTrain = (position: number) => (booking: Booking) => ({
  ...booking,
  outbound: booking.outbound.map((leg, index) => (index === position ? cancel(leg) : leg)),
});

/**
 * Sets a reason for an exchange but not isCancelled, so drawTickets still draws these tickets.
 */
const disrupt = (booking: Booking): Booking => ({
  ...booking,
  outbound: booking.outbound.map(leg =>
    changePlaces(leg, place => ({ ...place, exchangeOverrideReason: AOP.DISRUPTION_PRR })),
  ),
});

/** Trips that go on although one of their trains doesn't run, or that end there. */
export const cancelledTrains = {
  'first-train-cancelled': {
    title: 'First train cancelled',
    description:
      'Of the two trains of TRPL72 only the second runs. The home tab shows it and opens its ticket.',
    bookings: { TRPL72: withoutTrain(0) },
    clockOffset: momentsOfTrip.hourBefore,
  },
  'second-train-cancelled': {
    title: 'Second train cancelled',
    description: 'The trip TRPL72 has ended in Brussels, where the home tab welcomes the customer.',
    bookings: { TRPL72: withoutTrain(1) },
    clockOffset: momentsOfTrip.arrived,
  },
  'way-out-cancelled': {
    title: 'Way out cancelled',
    description:
      'The train to Paris of TRPH72 would have arrived by now. The home tab shows the way back and opens its ticket.',
    bookings: { TRPH72: withoutTrain(0) },
    clockOffset: momentsOfTrip.arrived,
  },
  'separate-trains-disrupted': {
    title: 'Separate trains, disrupted',
    description:
      'The passengers of SBST56 travel on two trains, which are both late. The booking still offers their tickets.',
    bookings: { SBST56: disrupt },
  },
} satisfies Record<string, Scenario>;

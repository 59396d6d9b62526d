/*
 * Moves all clocks to a chosen moment of a sample trip, without changing bookings or causing
 * faults. The offsets come from momentsOfTrip, and each description ends with the customer to sign
 * in as, since the moment only fits certain trips.
 */
import { momentsOfTrip } from '../samples/singleTrips';
import type { Scenario } from './scenario';

/**
 * For moments that make sense with or without a change of trains.
 */
const forBoth = 'Sign in as “One trip, with a change” or “One return trip”.';
/**
 * For moments that depend on the second train or on when that trip ended.
 */
const forTripWithChange = 'Sign in as “One trip, with a change”.';

/** Moments in the trips of the two customers with a single trip, which is three days ahead. */
export const trip = {
  'hour-before': {
    title: 'An hour before departure',
    description: `The home tab leads to the tickets. ${forBoth}`,
    clockOffset: momentsOfTrip.hourBefore,
  },
  'between-trains': {
    title: 'Between two trains',
    description: `The customer waits in Brussels for the second train. ${forTripWithChange}`,
    clockOffset: momentsOfTrip.betweenTrains,
  },
  'on-train': {
    title: 'On the train',
    description: `The customer is on the second train. ${forTripWithChange}`,
    clockOffset: momentsOfTrip.onSecondTrain,
  },
  arrived: {
    title: 'Arrived',
    description: `The home tab welcomes the customer to Amsterdam or Paris. ${forBoth}`,
    clockOffset: momentsOfTrip.arrived,
  },
  'day-after': {
    title: 'The day after',
    description: `The trip ended more than twelve hours ago. ${forTripWithChange}`,
    clockOffset: momentsOfTrip.dayAfter,
  },
} satisfies Record<string, Scenario>;

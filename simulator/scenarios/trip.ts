import { momentsOfTrip } from '../samples/singleTrips';
import type { Scenario } from './scenario';

/** Moments in the trips of the two customers with a single trip, which is three days ahead. */
export const trip = {
  'hour-before': {
    title: 'An hour before departure',
    description: 'The home tab leads to the tickets.',
    clockOffset: momentsOfTrip.hourBefore,
  },
  'between-trains': {
    title: 'Between two trains',
    description: 'On the trip with a change, the customer waits in Brussels for the second train.',
    clockOffset: momentsOfTrip.betweenTrains,
  },
  'on-train': {
    title: 'On the train',
    description: 'On the trip with a change, the customer is on the second train.',
    clockOffset: momentsOfTrip.onSecondTrain,
  },
  arrived: {
    title: 'Arrived',
    description: 'The home tab welcomes the travellers to Amsterdam and Paris.',
    clockOffset: momentsOfTrip.arrived,
  },
  'day-after': {
    title: 'The day after',
    description: 'The one-way trip ended more than twelve hours ago.',
    clockOffset: momentsOfTrip.dayAfter,
  },
} satisfies Record<string, Scenario>;

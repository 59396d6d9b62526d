import { momentsOfTrip } from '../samples/singleTrips';
import type { Scenario } from './scenario';

/** Moments in the trips of the two customers who own a single one. Three days before is every day. */
export const trip = {
  'hour-before': {
    title: 'An hour before departure',
    description: 'The home tab leads to the tickets of the single trips.',
    clockOffset: momentsOfTrip.hourBefore,
  },
  'between-trains': {
    title: 'Between two trains',
    description: 'The trip with a change waits in Brussels for its second train.',
    clockOffset: momentsOfTrip.betweenTrains,
  },
  'on-train': {
    title: 'On the train',
    description: 'The trip with a change is on its second train.',
    clockOffset: momentsOfTrip.onSecondTrain,
  },
  arrived: {
    title: 'Arrived',
    description: 'The home tab welcomes the travellers to Amsterdam and Paris.',
    clockOffset: momentsOfTrip.arrived,
  },
  'day-after': {
    title: 'The day after',
    description: 'The one-way trip is over for more than twelve hours.',
    clockOffset: momentsOfTrip.dayAfter,
  },
} satisfies Record<string, Scenario>;

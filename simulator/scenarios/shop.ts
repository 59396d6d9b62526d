import type { Scenario } from './scenario';

/** Problems between a search and its tickets. */
export const shop = {
  'month-fails': {
    title: 'A month fails',
    description: 'The next month of the calendar can’t be loaded. Trying again works.',
    faults: [
      {
        service: 'gateway',
        operation: 'journeyAvailabilitySearch',
        times: 1,
        kind: 'answer',
        answer: { status: 500 },
      },
    ],
  },
  'nothing-free': {
    title: 'Nothing free',
    description: 'Every train of every day is sold out, in the calendar and in the shop.',
  },
  'details-owed': {
    title: 'Details owed',
    description:
      'Travellers with a new booking must enter their travel documents before they get tickets.',
  },
  'paid-without-details': {
    title: 'Bookings fail after payment',
    description: 'The shop sells, but the new booking can’t be opened.',
    faults: [
      {
        service: 'gateway',
        operation: 'bookingLogin',
        kind: 'answer',
        answer: { status: 500 },
      },
    ],
  },
} satisfies Record<string, Scenario>;

import type { Scenario } from './scenario';

/** Problems between a search and its tickets. */
export const shop = {
  'month-fails': {
    title: 'A month fails',
    description: 'The next month that the calendar asks for doesn’t come; asked again it does.',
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
      'Who buys a journey still has to hand in travel documents before there are tickets.',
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

import type { Scenario } from './scenario';

/** What can go wrong between a search and its tickets. */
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
} satisfies Record<string, Scenario>;

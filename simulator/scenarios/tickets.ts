import type { Scenario } from './scenario';

const ofTickets = { service: 'gateway', operation: 'getTickets' } as const;

/** Problems with getting tickets. */
export const tickets = {
  'tickets-fail': {
    title: 'Tickets fail',
    description: 'Stored tickets show; without any the traveller waits and is told.',
    faults: [{ ...ofTickets, kind: 'answer', answer: { status: 500 } }],
  },
  'no-tickets': {
    title: 'No tickets in the answer',
    description: 'The tickets can’t be drawn, and the next opening asks for them anew.',
    faults: [
      {
        ...ofTickets,
        kind: 'answer',
        answer: {
          body: JSON.stringify({ data: { bookingLogin: { booking: { tickets: [] } } } }),
        },
      },
    ],
  },
  'no-wallet': {
    title: 'No wallet',
    description: 'The phone takes no passes, so tickets offer no button for it.',
    phone: { wallet: false },
  },
} satisfies Record<string, Scenario>;

/*
 * Covers the ways in which a customer ends up without a ticket or without a wallet button. Two
 * entries replace the gateway's answer, once with an error and once with a valid but empty list;
 * the third changes the phone instead.
 */
import type { Scenario } from './scenario';

/**
 * Other gateway operations keep working, so the booking itself still loads.
 */
const ofTickets = { service: 'gateway', operation: 'getTickets' } as const;

/** Problems with getting tickets. */
export const tickets = {
  'tickets-fail': {
    title: 'Tickets fail',
    description: 'Stored tickets are shown. If there are none, a message says so after a wait.',
    faults: [{ ...ofTickets, kind: 'answer', answer: { status: 500 } }],
  },
  'no-tickets': {
    title: 'No tickets in the answer',
    description: 'There are no tickets to show. Opening them again requests them again.',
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
    description: 'The phone has no wallet for passes, so tickets have no button for it.',
    phone: { wallet: false },
  },
} satisfies Record<string, Scenario>;

import type { Scenario } from './scenario';

const refused = { kind: 'answer', service: 'identity', answer: { status: 401 } } as const;

/** Failures of single requests, to see what the app keeps and what it requests again. */
export const serviceFaults = {
  'token-refused-once': {
    title: 'Token refused once',
    description: 'The customer’s next request is refused; the app signs in unseen and asks again.',
    faults: [{ ...refused, times: 1 }],
  },
  'token-refused': {
    title: 'Token always refused',
    description: 'Every request for the customer is refused, also after signing in anew.',
    faults: [refused],
  },
  'token-refused-as-result': {
    title: 'Token refused in a result',
    description: 'The refusal comes in the dress of a GraphQL result.',
    faults: [
      {
        ...refused,
        answer: {
          status: 401,
          headers: { 'Content-Type': 'application/graphql-response+json' },
          body: JSON.stringify({ errors: [{ message: 'Unauthorised' }] }),
        },
      },
    ],
  },
  'account-list-fails': {
    title: 'Account answers without its bookings',
    description: 'The list of the account comes back empty-handed; stored bookings stay.',
    faults: [
      {
        service: 'identity',
        operation: 'identityBookings',
        kind: 'answer',
        answer: {
          body: JSON.stringify({
            data: { identityBookings: null },
            errors: [{ message: 'The bookings could not be read' }],
          }),
        },
      },
    ],
  },
  'partial-answers': {
    title: 'Errors beside the data',
    description: 'Every service adds an error to answers that are otherwise whole.',
    faults: [{ kind: 'errors', errors: [{ message: 'A part could not be read' }] }],
  },
  'one-booking-fails': {
    title: 'One booking fails',
    description: 'The next booking to be loaded breaks off, and with it its whole page.',
    faults: [{ service: 'gateway', operation: 'bookingLogin', times: 1, kind: 'drop' }],
  },
  'one-booking-missing': {
    title: 'One booking doesn’t open',
    description:
      'The next booking to be loaded comes back empty; the others of its page are there.',
    faults: [
      {
        service: 'gateway',
        operation: 'bookingLogin',
        times: 1,
        kind: 'answer',
        answer: { body: JSON.stringify({ data: { bookingLogin: null } }) },
      },
    ],
  },
  'answers-held': {
    title: 'Answers held back',
    description: 'Every answer waits until it is let go on the recorder page.',
    faults: [{ kind: 'hold' }],
  },
} satisfies Record<string, Scenario>;

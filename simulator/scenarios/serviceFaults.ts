/*
 * Shows how the app copes when single requests fail in different ways: refused tokens, dropped
 * connections, empty data, errors beside good data, or answers that are held back. The fields of a
 * fault narrow what it applies to. One without a service or operation covers all of them, and
 * times limits how often it strikes. The two entries for one booking differ only in the kind of
 * failure: a dropped connection fails the whole page of bookings, an empty result just the one.
 */
import type { Scenario } from './scenario';

/**
 * Names no operation, so it applies to whatever is asked of the identity service. Spreading it is
 * shallow: an entry with its own answer replaces the whole object, which is why the refusal in the
 * format of a result repeats the status 401.
 */
const refused = { kind: 'answer', service: 'identity', answer: { status: 401 } } as const;

/** Failures of single requests, to see what the app keeps and what it requests again. */
export const serviceFaults = {
  'token-refused-once': {
    title: 'Token refused once',
    description:
      'The customer’s next request is refused. The app signs in again in the background and repeats it.',
    faults: [{ ...refused, times: 1 }],
  },
  'token-refused': {
    title: 'Token always refused',
    description: 'Every request for the customer is refused, even after signing in again.',
    faults: [refused],
  },
  'token-refused-as-result': {
    title: 'Token refused in a result',
    description: 'Every request for the customer is refused, in the format of a GraphQL result.',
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
    description: 'The account’s list of bookings can’t be read. Stored bookings stay.',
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
    description: 'Every service adds an error to answers that are otherwise complete.',
    faults: [{ kind: 'errors', errors: [{ message: 'A part could not be read' }] }],
  },
  'one-booking-fails': {
    title: 'One booking fails',
    description:
      'The connection breaks while the next booking is loaded, so its whole page of bookings fails.',
    // The home tab also loads the next booking.
    faults: [{ service: 'gateway', operation: 'bookingLogin', times: 2, kind: 'drop' }],
  },
  'one-booking-missing': {
    title: 'One booking doesn’t open',
    description:
      'The answer for the next booking is empty. The other bookings of its page are loaded.',
    faults: [
      {
        service: 'gateway',
        operation: 'bookingLogin',
        times: 2,
        kind: 'answer',
        answer: { body: JSON.stringify({ data: { bookingLogin: null } }) },
      },
    ],
  },
  'answers-held': {
    title: 'Answers held back',
    description: 'Every answer waits until someone releases it on the recorder page.',
    faults: [{ kind: 'hold' }],
  },
} satisfies Record<string, Scenario>;

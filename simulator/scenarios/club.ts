/*
 * Makes the loyalty service or single club operations fail. The first entry drops the connection
 * to a whole service, while the others let the identity service answer one operation with an
 * error.
 */
import type { Scenario } from './scenario';

/**
 * Entries add the operation, and a limit if trying again should work.
 */
const failing = { service: 'identity', kind: 'answer', answer: { status: 500 } } as const;

/** Failures of the loyalty club. */
export const club = {
  'loyalty-down': {
    title: 'Loyalty service fails',
    description:
      'Members who were signed in before keep their card, on the home tab and in the club. Nobody is invited to join.',
    faults: [{ service: 'loyalty', kind: 'drop' }],
  },
  'joining-fails': {
    title: 'Joining the club fails',
    description: 'The customer doesn’t become a member, and a message says so.',
    faults: [{ ...failing, operation: 'createIdentityLoyaltyAccount' }],
  },
  'statement-fails': {
    title: 'Points statement fails',
    description: 'The next statement can’t be loaded; trying again helps.',
    faults: [{ ...failing, operation: 'loyaltyStatement', times: 1 }],
  },
} satisfies Record<string, Scenario>;

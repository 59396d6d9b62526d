import type { Scenario } from './scenario';

const failing = { service: 'identity', kind: 'answer', answer: { status: 500 } } as const;

/** Failures of the loyalty club. */
export const club = {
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

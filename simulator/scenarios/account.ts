import type { Scenario } from './scenario';

const failing = { service: 'identity', kind: 'answer', answer: { status: 500 } } as const;

const answering = (data: object) =>
  ({
    service: 'identity',
    kind: 'answer',
    answer: { body: JSON.stringify({ data }) },
  }) as const;

/** Failures while a customer looks after the account. */
export const account = {
  'saving-details-fails': {
    title: 'Saving details fails',
    description: 'Personal information and second contact stay as they were.',
    faults: [
      { ...failing, operation: 'updateCustomer' },
      { ...failing, operation: 'updateSecondContact' },
    ],
  },
  'cards-fail': {
    title: 'Saved cards fail',
    description: 'The list closes itself, and the page before it says why.',
    faults: [{ ...failing, operation: 'customerSavedCards' }],
  },
  'card-stays': {
    title: 'Deleting a card fails',
    description: 'The card stays, and the customer is told so.',
    faults: [{ ...failing, operation: 'deleteIdentitySavedCard' }],
  },
  'passes-fail': {
    title: 'Travel passes fail once',
    description: 'The next list can’t be loaded; trying again helps.',
    faults: [{ ...failing, operation: 'customerSubscriptions', times: 1 }],
  },
  'leaving-club-refused': {
    title: 'Leaving the club is refused',
    description: 'The service answers without an error, but without success: nothing changes.',
    faults: [
      {
        ...answering({ closeIdentityLoyaltyAccount: { success: false } }),
        operation: 'closeIdentityLoyaltyAccount',
      },
      { ...answering({ identityRewardsOptOut: { success: false } }), operation: 'rewardsOptOut' },
    ],
  },
  'account-stays': {
    title: 'Deleting the account is refused',
    description: 'The customer stays signed in, and is told so.',
    faults: [{ ...answering({ deleteCustomer: false }), operation: 'DELETECUSTOMER' }],
  },
} satisfies Record<string, Scenario>;

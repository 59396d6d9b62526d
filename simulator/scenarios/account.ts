/*
 * Describes what goes wrong when customers change or delete parts of their account. Each entry
 * pairs a text for the person trying it with faults that replace the identity service's answer for
 * one named operation. Some answers are plain server errors, others are successful responses whose
 * data says no, so the app has to handle both.
 */
import type { Scenario } from './scenario';

/**
 * The constant type keeps 'identity' and 'answer' as literals; otherwise they would widen to
 * string in the entries that spread this.
 */
const failing = { service: 'identity', kind: 'answer', answer: { status: 500 } } as const;

/**
 * Wraps the data as a GraphQL result without errors and sets no status. A refusal such as {
 * deleteCustomer: false } therefore shows only in the body.
 */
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
    description: 'Changes of personal information and second contact are not saved.',
    faults: [
      { ...failing, operation: 'updateCustomer' },
      { ...failing, operation: 'updateSecondContact' },
    ],
  },
  'cards-fail': {
    title: 'Saved cards fail',
    description: 'The list closes, and the page below it says why.',
    faults: [{ ...failing, operation: 'customerSavedCards' }],
  },
  'card-stays': {
    title: 'Deleting a card fails',
    description: 'The card stays in the list, and a message says so.',
    faults: [{ ...failing, operation: 'deleteIdentitySavedCard' }],
  },
  'passes-fail': {
    title: 'Travel passes fail once',
    description: 'The next list can’t be loaded; trying again helps.',
    faults: [{ ...failing, operation: 'customerSubscriptions', times: 1 }],
  },
  'leaving-club-refused': {
    title: 'Leaving the club is refused',
    description: 'The service reports neither an error nor success. The customer stays a member.',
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
    description: 'The customer stays signed in, and a message says so.',
    faults: [{ ...answering({ deleteCustomer: false }), operation: 'DELETECUSTOMER' }],
  },
} satisfies Record<string, Scenario>;

/*
 * Makes the customer record for a sign-up and reads single values from the list of attributes that
 * the app sends.
 */
import { randomInt } from 'node:crypto';

import type { Customer } from '@/data/customer/state';

import { isRecord } from '../exchange';

/**
 * The first entry with the name counts. Null if there is no list, no such entry or its value isn't
 * text.
 */
export function readAttribute(attributes: unknown, name: string): string | null {
  const found = Array.isArray(attributes)
    ? attributes.filter(isRecord).find(({ Name }) => Name === name)
    : undefined;
  return typeof found?.Value === 'string' ? found.Value : null;
}

/** The record of a customer who has just registered. Only the names are known. */
export function aNewCustomer(email: string, attributes: unknown): Customer {
  // Six digits, shared by all ids of the customer: 123456 gives "customer-123456", "C-123456" and
  // "SF-123456".
  const number = randomInt(100_000, 1_000_000);
  const customerId = `C-${number}`;
  return {
    id: `customer-${number}`,
    customerId,
    firstName: readAttribute(attributes, 'given_name'),
    lastName: readAttribute(attributes, 'family_name'),
    email,
    phoneNumber: null,
    phoneNumberParts: null,
    secondContact: null,
    address: null,
    profile: {
      customerId,
      nationality: null,
      dateOfBirth: null,
      salesforceId: `SF-${number}`,
      savedCardsReference: `cards-${number}`,
      roles: [],
      businessProfile: null,
      loyalty: null,
      subscriptions: [],
      savedCards: [],
    },
  };
}

import type { Customer } from '@/data/customer/state';

import { findDialCode } from '../dialCode';
import type { World } from '../world';
import { answerCustomer } from './customer';

export type CustomerChange = {
  customer: Partial<Pick<Customer, 'firstName' | 'lastName' | 'phoneNumber' | 'address'>> & {
    profile?: { nationality?: string; dateOfBirth?: string };
    secondContact?: { name?: string; passphrase?: string };
  };
};

/** The app sends the number as one text, and reads it in two parts. */
function splitPhoneNumber(phoneNumber: string) {
  const countryCode = findDialCode(phoneNumber);
  return countryCode ? { countryCode, phoneNumber: phoneNumber.slice(countryCode.length) } : null;
}

/** Changes the record itself, so that every service knows it at once. */
export function updateCustomer(
  { profile, secondContact, ...fields }: CustomerChange['customer'],
  customer: Customer,
  world: World,
) {
  Object.assign(customer, fields);
  if (fields.phoneNumber !== undefined) {
    customer.phoneNumberParts = splitPhoneNumber(fields.phoneNumber ?? '');
  }
  if (profile && customer.profile) Object.assign(customer.profile, profile);
  if (secondContact) {
    const { name, passphrase } = secondContact;
    customer.secondContact = name ? { name, passphrase: passphrase ?? null } : null;
  }
  return answerCustomer(customer, world);
}

import { PHONE_CODES } from '@/components/shared/CorvantaPhoneInput/phoneCodes';
import type { Customer } from '@/data/customer/state';

import type { World } from '../world';
import { answerCustomer } from './customer';

export type CustomerChange = {
  customer: Partial<Pick<Customer, 'firstName' | 'lastName' | 'phoneNumber' | 'address'>> & {
    profile?: { nationality?: string; dateOfBirth?: string };
    secondContact?: { name?: string; passphrase?: string };
  };
};

/** The service stores a number in one text, and takes it apart by the dial codes that it knows. */
function takeApart(phoneNumber: string | null) {
  const countryCode = PHONE_CODES.map(({ value }) => value)
    .filter(code => phoneNumber?.startsWith(code))
    .sort((one, other) => other.length - one.length)[0];
  return countryCode && phoneNumber
    ? { countryCode, phoneNumber: phoneNumber.slice(countryCode.length) }
    : null;
}

/** Changes the record itself, so that every service knows it at once. */
export function updateCustomer(
  { profile, secondContact, ...fields }: CustomerChange['customer'],
  customer: Customer,
  world: World,
) {
  Object.assign(customer, fields);
  if (fields.phoneNumber !== undefined) {
    customer.phoneNumberParts = takeApart(fields.phoneNumber);
  }
  if (profile && customer.profile) Object.assign(customer.profile, profile);
  if (secondContact) {
    const { name, passphrase } = secondContact;
    customer.secondContact = name ? { name, passphrase: passphrase ?? null } : null;
  }
  return answerCustomer(customer, world);
}

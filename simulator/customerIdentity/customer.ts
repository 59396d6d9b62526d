import { toBuffer } from 'bwip-js/node';
import { GraphQLError } from 'graphql';

import type { Customer } from '@/data/customer/state';

import { sampleCustomers } from '../samples/customers';

function refuseLoyalty(): never {
  throw new GraphQLError('The loyalty service gives no answer', {
    extensions: { code: 'LOYALTY_UNAVAILABLE_ERROR' },
  });
}

/** The card's code is the membership number, so that a scanner at the lounge can read it. */
async function drawDigitalCard(membershipNumber: string) {
  const picture = await toBuffer({
    bcid: 'qrcode',
    text: membershipNumber,
    scale: 8,
    backgroundcolor: 'FFFFFF',
  });
  return { base64: picture.toString('base64') };
}

/** The stored record; what other services know of the customer is asked for with its field. */
export function answerCustomer(customer: Customer) {
  const { profile, customerId } = customer;
  const membershipNumber = profile?.loyalty?.membershipNumber;
  const isLoyaltyDown = customerId === sampleCustomers.loyaltyUnavailable.customerId;
  return {
    ...customer,
    profile: profile && {
      ...profile,
      loyalty: isLoyaltyDown ? refuseLoyalty : profile.loyalty,
      digitalCard: membershipNumber ? () => drawDigitalCard(membershipNumber) : null,
    },
  };
}

import { toBuffer } from 'bwip-js/node';
import { GraphQLError } from 'graphql';

import type { Customer } from '@/data/customer/state';

import { sampleCustomers } from '../samples/customers';
import type { World } from '../world';
import { withBalances } from './ledger';

function refuseLoyalty(): never {
  throw new GraphQLError('The loyalty service gives no answer', {
    extensions: { code: 'LOYALTY_UNAVAILABLE_ERROR' },
  });
}

/** The code contains the membership number, so that it can be scanned. */
async function drawDigitalCard(membershipNumber: string) {
  const picture = await toBuffer({
    bcid: 'qrcode',
    text: membershipNumber,
    scale: 8,
    backgroundcolor: 'FFFFFF',
  });
  return { base64: picture.toString('base64') };
}

/** The stored record. Data from other services is only added if its field is requested. */
export function answerCustomer(customer: Customer, world: World) {
  const { profile, customerId } = customer;
  const loyalty = profile?.loyalty;
  const membershipNumber = loyalty?.membershipNumber;
  const isLoyaltyDown = () =>
    customerId === sampleCustomers.loyaltyUnavailable.customerId ||
    world.meetFaults('loyalty', 'membership').length > 0;
  return {
    ...customer,
    profile: profile && {
      ...profile,
      loyalty: () => (isLoyaltyDown() ? refuseLoyalty() : loyalty && withBalances(loyalty, world)),
      digitalCard: membershipNumber ? () => drawDigitalCard(membershipNumber) : null,
    },
  };
}

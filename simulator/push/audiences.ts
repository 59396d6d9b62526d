/*
 * Lists who a notification can be addressed to, and decides from the push contact whether this
 * phone is among them. Sample customers are matched by the signed-in user, subscribers by an
 * attribute the app has set.
 */
import type { PushContact } from '@/platform/recorder/contract';

import { sampleCustomers } from '../samples/customers';

/**
 * A notification's recipients. `getObstacle` returns the reason if this phone isn't one of them.
 */
interface Audience {
  title: string;
  getObstacle: (contact: PushContact) => string | undefined;
}

const customer = (customerId: string, name: string): Audience => ({
  title: name,
  // The comparison is strict and `namedUser` is text, so the customer's id has to be passed as
  // text too.
  getObstacle: ({ namedUser }) => {
    if (namedUser === customerId) return undefined;
    return namedUser ? 'Another customer is signed in.' : 'Nobody is signed in.';
  },
});

const subscribers = (attribute: string, title: string): Audience => ({
  title,
  // An attribute the app has never sent counts as switched off.
  getObstacle: ({ attributes }) =>
    attributes[attribute] ? undefined : 'The traveller has switched these off.',
});

export const audiences: Record<string, Audience> = {
  phone: { title: 'This phone', getObstacle: () => undefined },
  journeyAlerts: subscribers('NOTIFICATION_JOURNEY_ALERTS', 'Journey alerts'),
  offers: subscribers('NOTIFICATION_OFFERS', 'Offers'),
  ...Object.fromEntries(
    Object.values(sampleCustomers).map(({ customerId, firstName, lastName }) => [
      customerId,
      customer(String(customerId), `${firstName} ${lastName}`),
    ]),
  ),
};

import { serveCustomerIdentity } from './customerIdentity';
import { json } from './exchange';
import { gateway } from './gateway';
import { staticAssets } from './menus';
import { rest } from './rest';
import type { Service } from './service';
import { findCustomer, userPool } from './userPool';

/**
 * The operator's services, by the first part of their address below `/_simulator/`. To add one,
 * export a `Service` from a new folder and add it here. Faults, the clock and the recorder then
 * work for it too.
 */
export const services: Record<string, Service> = {
  gateway,
  identity: serveCustomerIdentity(findCustomer),
  rest,
  staticAssets,
  userPool,
};

/**
 * Services of other companies that the phone asks. They fail without a network, like the
 * operator's, but are requested too often to be listed in the recorder.
 */
export const outside: Service = (_, { settings: { phone } }) =>
  json({ flags: phone.flags, publicAddress: phone.publicAddress });

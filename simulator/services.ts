import { serveCustomerIdentity } from './customerIdentity';
import { json } from './exchange';
import { gateway } from './gateway';
import { staticAssets } from './menus';
import { rest } from './rest';
import type { Service } from './service';
import { findCustomer, userPool } from './userPool';

/**
 * The operator's services by the first part of their address below `/_simulator/`. A new one is a
 * folder that exports a `Service`, and a line here: faults, the clock and the recorder then work on it.
 */
export const services: Record<string, Service> = {
  gateway,
  identity: serveCustomerIdentity(findCustomer),
  rest,
  staticAssets,
  userPool,
};

/**
 * What other companies' services tell the phone. They fail with the network like the operator's, but
 * are asked too often to be listed among the requests.
 */
export const outside: Service = (_, { settings: { phone } }) =>
  json({ flags: phone.flags, publicAddress: phone.publicAddress });

import { serveCustomerIdentity } from './customerIdentity';
import { gateway } from './gateway';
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
  userPool,
};

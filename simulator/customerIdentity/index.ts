import { join } from 'node:path';

import type { Customer } from '@/data/customer/state';

import { readSchema } from '../graphql';
import type { Service } from '../service';
import type { World } from '../world';
import { listBookings } from './bookings';
import type { Page } from './bookings';
import { answerCustomer } from './customer';

const answer = readSchema(join(__dirname, 'schema.graphql'));

/** The signed-in customer's account. `findCustomer` returns the owner of an access token. */
export const serveCustomerIdentity =
  (findCustomer: (accessToken: string, world: World) => Customer | undefined): Service =>
  (question, world) => {
    const [, accessToken = ''] = /^Bearer (.+)$/.exec(question.headers.authorization ?? '') ?? [];
    const customer = findCustomer(accessToken, world);
    if (!customer) return { status: 401 };
    return answer(question, {
      customer: () => answerCustomer(customer),
      identityBookings: (page: Page) => listBookings(page, customer, world),
    });
  };

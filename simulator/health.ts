import { json, notFound, nameOperation } from './exchange';
import type { Service } from './service';

/** The gateway's answer to "are you there?", by which the app tells whether it is online. */
export const health: Service = question =>
  nameOperation(question) === 'health' ? json({ data: { __typename: 'Query' } }) : notFound;

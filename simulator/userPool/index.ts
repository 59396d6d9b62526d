import type { Customer } from '@/data/customer/state';

import { isRecord, nameOperation, notFound, readJson } from '../exchange';
import type { Service } from '../service';
import type { World } from '../world';
import { accountsOf, operations } from './operations';
import { findOwner } from './tokens';
import { answerPage } from './website';

/** Stores who can sign in. The links in its e-mails open pages of its own. */
export const userPool: Service = (question, world) => {
  const operation = operations[nameOperation(question)];
  const content = readJson(question.body);
  if (operation && isRecord(content)) return operation(content, world);
  return answerPage(question, (name, fields) => operations[name]?.(fields, world) ?? notFound);
};

/** The customer that a valid access token belongs to. */
export const findCustomer = (accessToken: string, world: World): Customer | undefined =>
  findOwner(accessToken, 'access', accountsOf(world).values(), world)?.account.customer;

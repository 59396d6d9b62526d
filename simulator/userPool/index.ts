import type { Customer } from '@/data/customer/state';

import { isRecord, nameOperation, notFound, readJson } from '../exchange';
import type { Service } from '../service';
import type { World } from '../world';
import { accountsOf, operations } from './operations';
import { findOwner } from './tokens';
import { answerPage } from './website';

/** Who signs in, and with what. The links in its e-mails lead to its own pages. */
export const userPool: Service = (question, world) => {
  const operation = operations[nameOperation(question)];
  const content = readJson(question.body);
  if (operation && isRecord(content)) return operation(content, world);
  return answerPage(question, (name, fields) => operations[name]?.(fields, world) ?? notFound);
};

/** Whom a living access token belongs to. */
export const findCustomer = (accessToken: string, world: World): Customer | undefined =>
  findOwner(accessToken, 'access', accountsOf(world).values(), world)?.account.customer;

/*
 * Answers the GraphQL requests about a customer's account. The access token in the header decides
 * whose account it is, and the operations below are bound to that customer and to the world of the
 * request. They read and change the customer's record, the ledgers, the bookings and the accounts,
 * so a change by one operation is seen by the next.
 */
import { join } from 'node:path';

import type { Customer } from '@/data/customer/state';
import type { DeleteIdentitySavedCardMutationVariables } from '@/screens/account/documents/customerIdentity.generated';
import type {
  ClaimIdentityMissingPointsMutationVariables,
  ConvertToAccorPointsMutationVariables,
  ShareIdentityPointsMutationVariables,
} from '@/screens/loyalty/documents/customerIdentity.generated';

import { readSchema } from '../graphql';
import type { Service } from '../service';
import type { World } from '../world';
import { listBookings } from './bookings';
import type { Page } from './bookings';
import { claimPoints } from './claim';
import { convertPoints } from './convert';
import { answerCustomer } from './customer';
import { deleteCard } from './deleteCard';
import { joinClub } from './join';
import { deleteAccount, leaveClub, stopEarning } from './leave';
import { ledgerOf } from './ledger';
import { sharePoints } from './share';
import { listEntries } from './statement';
import type { StatementPage } from './statement';
import { updateCustomer } from './update';
import type { CustomerChange } from './update';

/**
 * Called once, when the module is loaded. All requests share the result.
 */
const answer = readSchema(join(__dirname, 'schema.graphql'));

/** The signed-in customer's account. `findCustomer` returns the owner of an access token. */
export const serveCustomerIdentity =
  (findCustomer: (accessToken: string, world: World) => Customer | undefined): Service =>
  (question, world) => {
    // The first element of a match is the whole text, so it is skipped. Without a match the token
    // is an empty string.
    const [, accessToken = ''] = /^Bearer (.+)$/.exec(question.headers.authorization ?? '') ?? [];
    const customer = findCustomer(accessToken, world);
    if (!customer) return { status: 401 };
    // None of these functions takes the signed-in customer from its arguments.
    return answer(question, {
      customer: () => answerCustomer(customer, world),
      identityBookings: (page: Page) => listBookings(page, customer, world),
      // For a customer outside the club `ledgerOf` throws, so the statement is an error and not an
      // empty page.
      identityLoyaltyPointsStatement: (page: StatementPage) =>
        listEntries(page, ledgerOf(customer, world)),
      // The argument is also called `customer`. Renamed to `changes`, it doesn't hide the
      // signed-in one.
      updateCustomer: ({ customer: changes }: CustomerChange) =>
        updateCustomer(changes, customer, world),
      // Needs no world, because only the record changes. The ledger stays under its old membership
      // number.
      closeIdentityLoyaltyAccount: () => leaveClub(customer),
      identityRewardsOptOut: () => stopEarning(customer),
      deleteCustomer: () => deleteAccount(customer, world),
      deleteIdentitySavedCard: (card: DeleteIdentitySavedCardMutationVariables) =>
        deleteCard(card, customer),
      createIdentityLoyaltyAccount: () => joinClub(customer, world),
      shareIdentityPoints: (share: ShareIdentityPointsMutationVariables) =>
        sharePoints(share, customer, world),
      claimIdentityMissingPoints: (claim: ClaimIdentityMissingPointsMutationVariables) =>
        claimPoints(claim, customer, world),
      convertIdentityLoyaltyPointsToAccorPoints: (
        exchange: ConvertToAccorPointsMutationVariables,
      ) => convertPoints(exchange, customer, world),
    });
  };

import { getState } from '@/core/store/access';
import { apolloClient, fromCustomerIdentity } from '@/data/clients';
import type { Language } from '@/data/schema/customerIdentity.generated';
import { getLocaleLanguage } from '@/localisation/markets';

import { LoyaltyStatementDocument } from './documents/customerIdentity.generated';
import type { PointsStatementItemFragment } from './documents/customerIdentity.generated';

/** A page of the signed-in member's statement, in the language of the market. */
export const askForStatement = (page: number) =>
  apolloClient.query({
    query: LoyaltyStatementDocument,
    variables: {
      page,
      language: getLocaleLanguage(getState().locale.locale)?.toUpperCase() as Language,
    },
    ...fromCustomerIdentity,
  });

/**
 * All entries of this member, to find out what has become of an order. Fails if one may be missing,
 * or if somebody else has signed in.
 */
export async function readStatement(customerId: string): Promise<PointsStatementItemFragment[]> {
  const entries: PointsStatementItemFragment[] = [];
  for (let page = 1, pages = 1; page <= pages; page += 1) {
    const { data, error } = await askForStatement(page);
    if (error) throw new Error('The statement could not be read');
    if (getState().user.account?.customerId !== customerId) throw new Error('The member has left');
    // A member without entries may have no statement.
    const statement = data?.identityLoyaltyPointsStatement;
    entries.push(...(statement?.items ?? []));
    pages = statement?.pagination?.totalPages ?? 1;
  }
  return entries;
}

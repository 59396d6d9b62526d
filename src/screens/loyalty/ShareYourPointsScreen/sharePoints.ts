import { MEMBERSHIP_PREFIX } from '@/components/shared/CorvantaClubNumberInput';
import { getSharePointsError } from '@/core/services/errorCodes';
import { apolloClient, fromCustomerIdentity } from '@/data/clients';
import { refetchCustomer } from '@/data/customer/refetchCustomer';
import type { TranslationKey } from '@/localisation';
import { ShareIdentityPointsDocument } from '@/screens/loyalty/documents/customerIdentity.generated';

/** The reason for a failure, or nothing if the points are on their way. */
async function send(recipient: string, amount: number): Promise<TranslationKey | undefined> {
  try {
    const { data, error } = await apolloClient.mutate({
      mutation: ShareIdentityPointsDocument,
      variables: { recipientMembershipNumber: `${MEMBERSHIP_PREFIX}${recipient}`, amount },
      errorPolicy: 'all',
      ...fromCustomerIdentity,
    });
    return data?.shareIdentityPoints?.success ? undefined : getSharePointsError(error);
  } catch (error) {
    return getSharePointsError(error);
  }
}

/** Either the reason for a failure, or the new balance, which is 0 if it isn't known. */
export type ShareOutcome = { problem: TranslationKey } | { problem?: undefined; balance: number };

/** Sends points to the member with these last digits. */
export async function sharePoints(recipient: string, amount: number): Promise<ShareOutcome> {
  const problem = await send(recipient, amount);
  // Even after a failure, since that may be due to an outdated balance.
  const { customer } = await refetchCustomer({ afterChange: true });
  return problem ? { problem } : { balance: customer?.profile?.loyalty?.points ?? 0 };
}

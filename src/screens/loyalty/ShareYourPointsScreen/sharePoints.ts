import { MEMBERSHIP_PREFIX } from '@/components/shared/CorvantaClubNumberInput';
import { getSharePointsError } from '@/core/services/errorCodes';
import { getErrorMessage } from '@/core/services/logError';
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

/** The new balance; 0 if it isn't known. */
async function refreshBalance(): Promise<number> {
  try {
    const { customer } = await refetchCustomer({ afterChange: true });
    return customer?.profile?.loyalty?.points ?? 0;
  } catch (error) {
    // The points have been sent or refused before, so this must not change the outcome.
    console.debug('The balance could not be refreshed', getErrorMessage(error));
    return 0;
  }
}

/** Either the reason for a failure, or the balance that the share leaves. */
export type ShareOutcome = { problem: TranslationKey } | { problem?: undefined; balance: number };

/** Sends points to the member with these last digits. */
export async function sharePoints(recipient: string, amount: number): Promise<ShareOutcome> {
  const problem = await send(recipient, amount);
  // Even after a failure, since that may be due to an outdated balance.
  const balance = await refreshBalance();
  return problem ? { problem } : { balance };
}

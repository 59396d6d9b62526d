/*
 * Sends points to another member through a GraphQL mutation that runs inside movePoints. The send
 * callback returns normally on success alone; every other answer ends in a throw, which is how
 * movePoints learns of the failure.
 */
import { MEMBERSHIP_PREFIX } from '@/components/shared/CorvantaClubNumberInput';
import { getSharePointsError, UNEXPLAINED } from '@/core/services/errorCodes';
import { apolloClient, fromCustomerIdentity, Refusal } from '@/data/clients';
import { ShareIdentityPointsDocument } from '@/screens/loyalty/documents/customerIdentity.generated';
import { movePoints } from '@/screens/loyalty/movePoints';

type Share = {
  /** The last digits of the recipient's membership number. */
  recipient: string;
  points: number;
};

export const sharePoints = ({ recipient, points }: Share) =>
  movePoints({
    points,
    send: async () => {
      // With the policy 'all', Apollo hands back GraphQL errors next to the data instead of
      // rejecting, so both can be weighed below.
      const { data, error } = await apolloClient.mutate({
        mutation: ShareIdentityPointsDocument,
        variables: {
          recipientMembershipNumber: `${MEMBERSHIP_PREFIX}${recipient}`,
          amount: points,
        },
        errorPolicy: 'all',
        ...fromCustomerIdentity,
      });
      // Success is looked at first, so an error that comes along with it is ignored.
      if (data?.shareIdentityPoints?.success) return;
      const reason = getSharePointsError(error);
      // The original error is kept only if there is one and no reason was found for it. An answer
      // with neither success nor error still becomes a Refusal.
      throw error && reason === UNEXPLAINED ? error : new Refusal(reason);
    },
  });

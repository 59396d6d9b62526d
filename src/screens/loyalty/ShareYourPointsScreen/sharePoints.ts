import { MEMBERSHIP_PREFIX } from '@/components/shared/CorvantaClubNumberInput';
import { apolloClient, fromCustomerIdentity } from '@/data/clients';
import { ShareIdentityPointsDocument } from '@/screens/loyalty/documents/customerIdentity.generated';
import { movePoints } from '@/screens/loyalty/movePoints';

type Share = {
  /** The last digits of the recipient's membership number. */
  recipient: string;
  points: number;
  isWanted: () => boolean;
};

export const sharePoints = ({ recipient, points, isWanted }: Share) =>
  movePoints({
    points,
    isWanted,
    send: async () => {
      const { data, error } = await apolloClient.mutate({
        mutation: ShareIdentityPointsDocument,
        variables: {
          recipientMembershipNumber: `${MEMBERSHIP_PREFIX}${recipient}`,
          amount: points,
        },
        errorPolicy: 'all',
        ...fromCustomerIdentity,
      });
      return { hasMoved: data?.shareIdentityPoints?.success === true, error };
    },
  });

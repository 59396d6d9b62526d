import { object, string } from 'yup';

import { apolloClient, fromCustomerIdentity, Refusal } from '@/data/clients';
import { ConvertToAccorPointsDocument } from '@/screens/loyalty/documents/customerIdentity.generated';
import { movePoints } from '@/screens/loyalty/movePoints';

/** The smallest amount that can be exchanged. */
export const MINIMUM_REWARD_POINTS = 500;

const AMOUNT_STEP = 100;

/** All amounts that the balance allows. */
export function getAccorPointsOptions(rewardPoints: number) {
  const count = Math.floor((rewardPoints - MINIMUM_REWARD_POINTS) / AMOUNT_STEP) + 1;
  return Array.from({ length: Math.max(count, 0) }, (_, index) => {
    const amount = String(MINIMUM_REWARD_POINTS + index * AMOUNT_STEP);
    return { label: amount, value: amount };
  });
}

/**
 * The partner's number stays a text: as a number, a long one would be rounded and the points would go
 * to somebody else.
 */
export const exchangeSchema = ({ accorNumber }: { accorNumber: { enter: string } }) =>
  object({
    accorNumber: string()
      .transform((typed: string) => typed.replace(/\s/g, '').replace(/^0+/, ''))
      .required(accorNumber.enter)
      .matches(/^\d+$/, accorNumber.enter),
    rewardPoints: string().required(),
  });

export type Exchange = { accorNumber: string; rewardPoints: string };

export const exchangePoints = ({ accorNumber, rewardPoints }: Exchange) => {
  const points = Number(rewardPoints);
  return movePoints({
    points,
    send: async () => {
      const { data } = await apolloClient.mutate({
        mutation: ConvertToAccorPointsDocument,
        variables: { accorMembershipNumber: accorNumber, points },
        ...fromCustomerIdentity,
      });
      if (!data?.convertIdentityLoyaltyPointsToAccorPoints?.success) throw new Refusal();
    },
  });
};

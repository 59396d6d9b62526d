import { logError } from '@/core/services/logError';
import { makeSure, Refusal } from '@/data/clients';
import { readCustomer, refetchCustomer } from '@/data/customer/refetchCustomer';
import type { Loyalty } from '@/data/customer/state';

type Outcome = { success: boolean | null } | null | undefined;

/** Only a plain no is a failure: some answers of the service are empty. */
export async function changeMembership(
  change: () => Promise<Outcome>,
  isMade: (loyalty: Loyalty | null | undefined) => boolean,
): Promise<void> {
  await makeSure(
    async () => {
      const outcome = await change();
      if (outcome?.success === false) throw new Refusal();
    },
    async () => isMade((await readCustomer()).profile?.loyalty),
  );
}

/** The options on the way back follow the customer as the service knows her now. */
export async function renewMembership(): Promise<void> {
  try {
    await refetchCustomer({ afterChange: true });
  } catch (error) {
    logError('Customer after a change of membership', error);
  }
}

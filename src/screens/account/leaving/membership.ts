import { logError } from '@/core/services/logError';
import { refetchCustomer } from '@/data/customer/refetchCustomer';

type Outcome = { success: boolean | null } | null | undefined;

/** Only a plain no is a failure: some answers of the service are empty. */
export function requireSuccess(outcome: Outcome): void {
  if (outcome?.success === false) throw new Error('The club service refused');
}

/** The options on the way back follow the customer as the service knows her now. */
export async function renewMembership(): Promise<void> {
  try {
    await refetchCustomer({ afterChange: true });
  } catch (error) {
    logError('Customer after a change of membership', error);
  }
}

import type { Loyalty } from '@/data/customer/state';
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';

const MEMBERS_TIERS: readonly unknown[] = Object.values(LoyaltyTierCode);

/** Customers outside the club can have a loyalty record too: only a tier of the club makes a member. */
export const isMember = (loyalty: Loyalty | null | undefined): boolean =>
  MEMBERS_TIERS.includes(loyalty?.tier?.tierCode);

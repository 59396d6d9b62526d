import type { Loyalty } from '@/data/customer/state';
import { findTier } from '@/data/customer/tiers';

/** Customers outside the club can have a loyalty record too: only a tier of the club makes a member. */
export const isMember = (loyalty: Loyalty | null | undefined): boolean =>
  findTier(loyalty?.tier?.tierCode) !== undefined;

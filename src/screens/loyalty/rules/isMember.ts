import type { Loyalty } from '@/data/customer/state';
import { findTier } from '@/data/customer/tiers';

/** Customers who aren't members can have a loyalty record too, but none with a tier of the club. */
export const isMember = (loyalty: Loyalty | null | undefined): boolean =>
  findTier(loyalty?.tier?.tierCode) !== undefined;

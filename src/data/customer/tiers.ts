import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';

/** A value for each tier of the club, so that a new tier is a compile error in every such table. */
export type ByTier<Value> = Readonly<Record<LoyaltyTierCode, Value>>;

/** The club's tier with this code; none for a guest, and for a code that this version doesn't know. */
export const findTier = (code: string | null | undefined): LoyaltyTierCode | undefined =>
  Object.values(LoyaltyTierCode).find(tier => tier === code);

/** The first tier's value where the code is missing or unknown. */
export const getByTier = <Value>(table: ByTier<Value>, code: string | null | undefined): Value =>
  table[findTier(code) ?? LoyaltyTierCode.TIER1];

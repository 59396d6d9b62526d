import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';

/**
 * A value for each tier of the club. When a tier is added, every such table fails to compile until
 * it has one.
 */
export type ByTier<Value> = Readonly<Record<LoyaltyTierCode, Value>>;

/** The tier with this code. Undefined for guests, and for codes that this version doesn't know. */
export const findTier = (code: string | null | undefined): LoyaltyTierCode | undefined =>
  Object.values(LoyaltyTierCode).find(tier => tier === code);

export const isHighestTier = (code: string | null | undefined): boolean =>
  code === Object.values(LoyaltyTierCode).at(-1);

/** Returns the first tier's value if the code is missing or unknown. */
export const getByTier = <Value>(table: ByTier<Value>, code: string | null | undefined): Value =>
  table[findTier(code) ?? LoyaltyTierCode.TIER1];

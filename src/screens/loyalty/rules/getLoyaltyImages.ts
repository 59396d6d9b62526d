import { getByTier } from '@/data/customer/tiers';
import type { ByTier } from '@/data/customer/tiers';
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';
import { makeTierBadge } from '@/screens/loyalty/components/TierBadge';

const images: ByTier<{ icon: ReturnType<typeof makeTierBadge> }> = {
  Tier1: { icon: makeTierBadge(LoyaltyTierCode.TIER1) },
  Tier2: { icon: makeTierBadge(LoyaltyTierCode.TIER2) },
  Tier3: { icon: makeTierBadge(LoyaltyTierCode.TIER3) },
  Tier4: { icon: makeTierBadge(LoyaltyTierCode.TIER4) },
  Tier5: { icon: makeTierBadge(LoyaltyTierCode.TIER5) },
};

/**
 * A tier's badge, as a component that can be drawn at any size. Without a code, the first tier's.
 */
export const getLoyaltyImages = (tierCode: string | null | undefined) =>
  getByTier(images, tierCode);

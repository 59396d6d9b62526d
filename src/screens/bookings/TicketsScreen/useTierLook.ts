import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import { Colours } from '@/components/shared/tokens';
import { useAppSelector } from '@/core/store/hooks';
import { LoyaltyTierCode } from '@/data/schema/customerIdentity.generated';
import { getLoyaltyImages } from '@/screens/loyalty/rules/getLoyaltyImages';

const guestLook = {
  tier: undefined,
  backgroundColor: Colours.Greyscale.MistGrey,
  color: Colours.Core.CoreNavy,
  Badge: undefined,
};

/** Members carry their tickets in the colours of their tier. */
export function useTierLook() {
  const tierCode = useAppSelector(({ user }) => user.account?.profile?.loyalty?.tier?.tierCode);
  const tier = Object.values(LoyaltyTierCode).find(code => code === tierCode);
  if (!tier) return guestLook;
  const { backgroundColor, color } = getLoyaltyColours(tier);
  return { tier, backgroundColor, color, Badge: getLoyaltyImages(tier).icon };
}

/*
 * Holds the sizes and fills of the avatar's circle.
 */
import type { ViewStyle } from 'react-native';

import { Colours } from '@/components/shared/tokens';
import type { ByTier } from '@/data/customer/tiers';

const { Core, Greyscale, Shades } = Colours;

const circle = (side: number): ViewStyle => ({ width: side, height: side });

export const sizes = { sm: circle(32), md: circle(40), lg: circle(48) };

/**
 * Follows the keys of `sizes`, so a new size needs only an entry there.
 */
export type AvatarSize = keyof typeof sizes;

/**
 * Only the second tier has a border, which lies within its width and height.
 */
export const fills: ByTier<ViewStyle> = {
  Tier1: { backgroundColor: Core.CoreBlue },
  Tier2: { backgroundColor: Shades.PlumShade30, borderWidth: 1, borderColor: Greyscale.White },
  Tier3: { backgroundColor: Core.CoreCream },
  Tier4: { backgroundColor: Greyscale.Charcoal },
  Tier5: { backgroundColor: Greyscale.Charcoal },
};

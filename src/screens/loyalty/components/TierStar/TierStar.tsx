import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import { Spark } from '@/components/shared/Spark';
import { isHighestTier } from '@/data/customer/tiers';
import { SparkCluster } from '@/screens/loyalty/components/SparkCluster';

type TierStarProps = {
  tierCode: string | null | undefined;
  size: number;
  style?: StyleProp<ViewStyle>;
};

/** The large, faint star on the background of a tier. */
export function TierStar({ tierCode, size, style }: TierStarProps) {
  const { accentColor } = getLoyaltyColours(tierCode);
  const Star = isHighestTier(tierCode) ? SparkCluster : Spark;
  // The blades overlap their outlines, so a translucent colour would be darker there. The whole
  // drawing is made translucent instead.
  const colour = accentColor.slice(0, 7);
  const opacity = Number.parseInt(accentColor.slice(7), 16) / 255;
  return (
    <View aria-hidden style={[{ position: 'absolute', opacity }, style]}>
      <Star colour={colour} size={size} />
    </View>
  );
}

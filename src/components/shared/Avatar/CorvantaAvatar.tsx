/*
 * Draws the initials in a filled circle. The size and the fill come from the tables in `circles`,
 * while the colour of the text comes from the caller, who has to pick one that suits the variant.
 */
import { StyleSheet, View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours } from '@/components/shared/tokens';
import { getByTier } from '@/data/customer/tiers';

import { fills, sizes } from './circles';
import type { AvatarSize } from './circles';

type CorvantaAvatarProps = {
  initials?: string;
  /** The colour of the initials. */
  colour?: string;
  size: AvatarSize;
  /** A tier code, or "default" for people who aren't members. */
  variant: string;
};

export const CorvantaAvatar = ({ initials, colour, size, variant }: CorvantaAvatarProps) => {
  // "default" has no entry in the table of tiers, so it is handled before the lookup.
  const fill = variant === 'default' ? styles.noMember : getByTier(fills, variant);
  return (
    <View testID="avatar" style={[styles.circle, sizes[size], fill]}>
      <CorvantaText
        variant="BodyMBold"
        colour={colour}
        numberOfLines={1}
        adjustsFontSizeToFit
        // The circle doesn't grow either.
        allowFontScaling={false}
        style={styles.initials}
      >
        {initials}
      </CorvantaText>
    </View>
  );
};

/**
 * The radius exceeds half of the largest side, 48 / 2 = 24, so every size becomes a full circle.
 * The text may use 70% of the width, about 22 points of 32, and shrinks to fit.
 */
const styles = StyleSheet.create({
  noMember: { backgroundColor: Colours.Greyscale.White },
  initials: { maxWidth: '70%' },
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 50 },
});

/*
 * Draws an icon in a bordered circle, with the diameter and padding picked by size name.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/shared/Icon';
import type { IconName } from '@/components/shared/Icon';
import { Colours, spaceTokens } from '@/components/shared/tokens';

/**
 * The keys are also the values that the `size` prop accepts, so a new size needs an entry in
 * `sizes` too.
 */
const FLOATING_ICON_SIZES = { sm: 32, lg: 48 } as const;

export type FloatingIconProps = { icon: IconName; size?: keyof typeof FLOATING_ICON_SIZES };

/** A round white badge with an icon, placed on top of an element. */
export function FloatingIcon({ icon, size }: FloatingIconProps) {
  // Without a size the badge has no padding and is only as large as its icon and border.
  return (
    <View style={[styles.badge, size && sizes[size]]}>
      <Icon icon={icon} color={Colours.Greyscale.Charcoal} />
    </View>
  );
}

/**
 * A radius of 50 is more than half of either size, 16 or 24, so both are full circles.
 */
const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colours.Greyscale.CloudGrey,
    borderRadius: 50,
    backgroundColor: Colours.Greyscale.White,
  },
});

const sizes = StyleSheet.create({
  sm: {
    width: FLOATING_ICON_SIZES.sm,
    height: FLOATING_ICON_SIZES.sm,
    padding: spaceTokens.xs,
  },
  lg: {
    width: FLOATING_ICON_SIZES.lg,
    height: FLOATING_ICON_SIZES.lg,
    padding: spaceTokens.s,
  },
});

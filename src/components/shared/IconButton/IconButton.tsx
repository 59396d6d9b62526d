/*
 * Wraps an icon in a touchable area and turns the two greyed-out states into looks only. Disabled
 * replaces the colour and inActive lowers the opacity, so both can apply at once, and neither
 * reaches Touchable.
 */
import { View } from 'react-native';

import { Icon } from '@/components/shared/Icon';
import type { IconName } from '@/components/shared/Icon';
import { borderRadiusToken, Colours } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';

export type IconButtonProps = {
  onPress?: () => void;
  icon: IconName;
  iconSize?: number;
  color?: string;
  /**
   * Greys out the icon. Presses are still reported, so that the parent can explain what isn't
   * possible.
   */
  disabled?: boolean;
  /** Fades the icon. Presses are still reported. */
  inActive?: boolean;
  /**
   * With 'add' the button's test ID is 'icon-button-add', and without a value it is plain
   * 'icon-button'.
   */
  testId?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
};

export function IconButton({
  onPress,
  icon,
  iconSize,
  color,
  disabled = false,
  inActive = false,
  testId,
  accessibilityLabel,
  ...hint
}: IconButtonProps) {
  // Passing disabled on to Touchable could stop the presses that parents rely on.
  return (
    <Touchable
      testID={testId ? `icon-button-${testId}` : 'icon-button'}
      aria-label={accessibilityLabel}
      {...hint}
      onPress={onPress}
      style={{ borderRadius: borderRadiusToken }}
    >
      <View style={{ opacity: inActive ? 0.6 : 1 }}>
        <Icon
          icon={icon}
          width={iconSize}
          height={iconSize}
          color={disabled ? Colours.Greyscale.SmokeGrey : color}
        />
      </View>
    </Touchable>
  );
}

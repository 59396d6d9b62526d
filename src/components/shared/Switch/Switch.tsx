/*
 * Draws the platform's switch at 80 percent of its size, over a pressable ground that takes the
 * presses beside it. Both report to the same onValueChange, and the caller has to pass the new
 * value back.
 */
import { Pressable, StyleSheet, Switch as PlatformSwitch, View } from 'react-native';
import type { SwitchProps } from 'react-native';

import { Colours } from '@/components/shared/tokens';
import { TouchArea } from '@/components/shared/Touchable';
import { isAndroid } from '@/config/device';

export type { SwitchProps };

/**
 * The remaining props are spread after the default colours, so a caller can replace those.
 */
export function Switch({ testID, style, ...platform }: SwitchProps) {
  // The ground comes first so that it lies below the switch and doesn't take its touches.
  return (
    <View>
      <GroundAround {...platform} />
      <PlatformSwitch
        testID={testID ? `switch-${testID}` : undefined}
        trackColor={{ false: Colours.Greyscale.SteelGrey, true: Colours.Core.CoreBlue }}
        thumbColor={Colours.Greyscale.White}
        ios_backgroundColor={Colours.Greyscale.SteelGrey}
        {...platform}
        style={[styles.scaled, platform.disabled && isAndroid && styles.faded, style]}
      />
    </View>
  );
}

/** Enlarges the touch area, since the platform's switch is small. */
function GroundAround({ value = false, onValueChange, disabled }: SwitchProps) {
  // Reports the opposite of the current value, as the switch would. It is hidden from screen
  // readers, which would otherwise meet two controls.
  return (
    <Pressable
      accessible={false}
      importantForAccessibility="no"
      disabled={disabled}
      onPress={() => void onValueChange?.(!value)}
      style={StyleSheet.absoluteFill}
    >
      <TouchArea />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  scaled: { transform: [{ scale: 0.8 }] },
  /** Setting the colours keeps Android from greying it out. */
  faded: { opacity: 0.5 },
});

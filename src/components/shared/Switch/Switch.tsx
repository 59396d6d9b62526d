import { Pressable, StyleSheet, Switch as PlatformSwitch, View, type SwitchProps } from 'react-native';

import { Colours } from '@/components/shared/tokens';
import { TouchArea } from '@/components/shared/Touchable';

import { platformLook } from './platformLook';

export type { SwitchProps };

export function Switch({ testID, style, ...platform }: SwitchProps) {
  return (
    <View>
      <GroundAround {...platform} />
      <PlatformSwitch
        testID={testID ? `switch-${testID}` : undefined}
        trackColor={{ false: Colours.Greyscale.SteelGrey, true: Colours.Core.CoreBlue }}
        thumbColor={Colours.Greyscale.White}
        {...platformLook.props}
        {...platform}
        style={[
          styles.scaled,
          platformLook.style,
          platform.disabled && platformLook.disabled,
          style,
        ]}
      />
    </View>
  );
}

/** The platform's switch is smaller than a finger, and takes no touches beside itself. */
function GroundAround({ value, onValueChange, disabled }: SwitchProps) {
  return (
    <Pressable
      aria-hidden
      accessible={false}
      tabIndex={-1}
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
});

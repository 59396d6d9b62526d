/*
 * Draws a radio button as a circle within a pressable circle, with colours worked out from its
 * state. It doesn't remember whether it is checked: the parent changes checked in response to
 * onPress.
 */
import { StyleSheet, View } from 'react-native';
import type { PressableProps } from 'react-native';

import { spaceTokens } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { pressBySpace } from '@/platform/pressBySpace';

import { getButtonColors } from './colours';
import type { RadioButtonState } from './colours';

/**
 * Leaves out style and children because the button sets them itself, and narrows onPress to a
 * function without an event.
 */
export type RadioButtonProps = Omit<PressableProps, 'style' | 'children' | 'disabled' | 'onPress'> &
  RadioButtonState & { onPress?: () => void };

/**
 * The order of the props matters. Those of the caller come after the ones from pressBySpace and
 * can replace them, while onPress, disabled and style come last and can't be replaced.
 */
export function RadioButton({
  variant = 'dark',
  error = false,
  checked = false,
  disabled = false,
  onPress,
  ...pressable
}: RadioButtonProps) {
  const colours = getButtonColors({ checked, disabled, error, variant });
  return (
    <Touchable
      role="radio"
      aria-checked={checked}
      {...pressBySpace(onPress)}
      {...pressable}
      onPress={onPress}
      disabled={disabled}
      style={[
        styles.outerCircleTouchable,
        { backgroundColor: colours.outerBackground, borderColor: colours.outerBorderColor },
      ]}
    >
      <View style={[styles.innerCircle, { backgroundColor: colours.innerBackground }]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  outerCircleTouchable: {
    alignItems: 'center',
    justifyContent: 'center',
    width: spaceTokens.l,
    height: spaceTokens.l,
    borderWidth: 1,
    borderRadius: 12,
  },
  innerCircle: { width: 10, height: 10, borderRadius: 5 },
});

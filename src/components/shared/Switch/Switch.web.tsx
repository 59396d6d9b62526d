/*
 * Builds a switch for browsers from a track and a round thumb. It holds no state: toggle reports
 * the opposite value, and the thumb moves once the caller passes that value back.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { SwitchProps } from 'react-native';

import { Colours } from '@/components/shared/tokens';
import { TouchArea } from '@/components/shared/Touchable';
import { pressBySpace } from '@/platform/pressBySpace';

export type { SwitchProps };

/** Browsers have no switch of their own. This one is as large as a phone's. */
export function Switch({
  testID,
  value = false,
  onValueChange,
  disabled = false,
  style,
  ...pressable
}: SwitchProps) {
  const toggle = () => void onValueChange?.(!value);
  // The press handler and the style follow the spread props, so that these can't replace them. The
  // role and the checked state come before and can be replaced.
  return (
    <Pressable
      testID={testID ? `switch-${testID}` : undefined}
      role="switch"
      aria-checked={value}
      disabled={disabled}
      {...pressBySpace(toggle)}
      {...pressable}
      onPress={toggle}
      style={[styles.track, value && styles.trackOn, disabled && styles.faded, style]}
    >
      <TouchArea />
      <View style={[styles.thumb, value && styles.thumbOn]} />
    </Pressable>
  );
}

const HEIGHT = 25;
const WIDTH = 41;
const EDGE = 2;

/**
 * The thumb is 25 - 2 * 2 = 21 wide. Inside the padding the track has 41 - 4 = 37, so the thumb
 * can travel 16, which equals WIDTH - HEIGHT.
 */
const styles = StyleSheet.create({
  track: {
    width: WIDTH,
    height: HEIGHT,
    padding: EDGE,
    borderRadius: HEIGHT / 2,
    backgroundColor: Colours.Greyscale.SteelGrey,
  },
  trackOn: { backgroundColor: Colours.Core.CoreBlue },
  thumb: {
    width: HEIGHT - 2 * EDGE,
    height: HEIGHT - 2 * EDGE,
    borderRadius: HEIGHT / 2,
    backgroundColor: Colours.Greyscale.White,
  },
  thumbOn: { transform: [{ translateX: WIDTH - HEIGHT }] },
  faded: { opacity: 0.5 },
});

/*
 * Draws one row of the action sheet, an icon followed by a label, and reports presses to its
 * parent. It keeps no state of its own: the pressed colour comes from `Pressable`, and the parent
 * decides what a press means.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { isAndroid } from '@/config/device';

/**
 * The sheet multiplies this by the number of options to find its own height and how far it slides.
 * A row of any other height would no longer fit that sum.
 */
export const BUTTON_HEIGHT = 50;

/**
 * The label is both the visible text and the name that screen readers use.
 */
export type ActionSheetOption = { icon: ImageSourcePropType; label: string };

type ActionSheetButtonProps = {
  onPress: () => void;
  option: ActionSheetOption;
  /** The background while pressed. */
  buttonUnderlayColor?: string;
};

export function ActionSheetButton({
  onPress,
  option,
  buttonUnderlayColor = '#F4F4F4',
}: ActionSheetButtonProps) {
  // `Pressable` calls the style function again when the press begins and ends, so the background
  // changes without any state here.
  return (
    <Pressable
      role="button"
      aria-label={option.label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: pressed ? buttonUnderlayColor : '#FFFFFF' },
      ]}
    >
      <View style={styles.row}>
        <Image source={option.icon} style={styles.icon} />
        <LegacyCorvantaText style={styles.label}>{option.label}</LegacyCorvantaText>
      </View>
    </Pressable>
  );
}

/**
 * The label starts 66 from the left edge: 10 before the icon, 24 for the icon and 32 after it.
 */
const styles = StyleSheet.create({
  button: { height: BUTTON_HEIGHT, alignItems: 'flex-start', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 24, height: 24, marginLeft: 10, marginRight: 32 },
  label: {
    // Only the Android version has it.
    ...(isAndroid && { fontFamily: 'Roboto' }),
    fontSize: 16,
    lineHeight: 24,
    letterSpacing: 0.15,
    color: 'rgba(0, 0, 0, 0.87)',
  },
});

/*
 * Draws the pressable field above an iPhone's list, with its text and a chevron that shows whether
 * the list is open. It holds no state: the parent passes `isShown` and changes it in `onPress`.
 * The chevron is exported separately because the date picker draws its own field around it.
 */
import { Image, StyleSheet, View } from 'react-native';

import chevron from '@/assets/icons/chevron.png';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { Touchable } from '@/components/shared/Touchable';

import type { PickerStylesIOS } from './pickerStyles';

type PickerFieldProps = {
  /** What is being chosen, for screen readers. */
  accessibilityLabel?: string;
  text: string;
  isShown: boolean;
  onPress: () => void;
  styles: PickerStylesIOS;
  /**
   * Passed in whole, because each kind of picker builds its ids from its own prefix and position.
   */
  testIDs: { field: string; chevron: string; text: string };
};

/** The closed field of an iPhone's picker. The wheel opens below it. */
export function PickerField({
  accessibilityLabel,
  text,
  isShown,
  onPress,
  styles,
  testIDs,
}: PickerFieldProps) {
  // Screen readers get the label and the text in one, such as "Points, 300". An empty part is left
  // out along with its comma. The active style comes last, so it overrides the closed look.
  return (
    <Touchable
      testID={testIDs.field}
      aria-label={[accessibilityLabel, text].filter(Boolean).join(', ')}
      aria-expanded={isShown}
      pressedOpacity={0.8}
      onPress={onPress}
      style={[styles.containerStyle, isShown && styles.pickerActive?.containerStyle]}
    >
      <PickerChevron testID={testIDs.chevron} isShown={isShown} />
      <LegacyCorvantaText
        testID={testIDs.text}
        numberOfLines={1}
        style={[own.text, styles.inputStyle]}
      >
        {text}
      </LegacyCorvantaText>
    </Touchable>
  );
}

/** Points down, or up while the picker is open. */
export function PickerChevron({ testID, isShown }: { testID: string; isShown: boolean }) {
  // The image itself points right, so a quarter turn clockwise makes it point down.
  return (
    <View testID={testID} style={own.chevron}>
      <Image
        source={chevron}
        style={[own.chevronImage, { transform: [{ rotate: isShown ? '-90deg' : '90deg' }] }]}
      />
    </View>
  );
}

/**
 * The chevron takes up 20 + 8 = 28 from the right edge, and the text's padding of 40 keeps long
 * text clear of it. Stretching it from top to bottom lets `justifyContent` centre it at any field
 * height.
 */
const own = StyleSheet.create({
  text: { paddingLeft: 5, paddingRight: 40 },
  chevron: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 20,
    justifyContent: 'center',
    elevation: 10,
    zIndex: 10,
  },
  chevronImage: { width: 8, height: 16 },
});

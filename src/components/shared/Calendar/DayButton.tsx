/*
 * Draws one calendar day as a pressable cell with a coloured band inside. The cell has vertical
 * padding but none at the sides, so the bands of neighbouring days meet and a period reads as one
 * strip, rounded only where its marking starts or ends. An unmarked day takes the same path: its
 * marking has no colour, and it is announced as not selected.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { describeSelected } from '@/platform/roles';

import { CALENDAR_THEME, DAY_BUTTON, LARGEST_DAY_SCALE } from './constants';
import type { DayButtonProps } from './types';

export const DayButton = ({
  testID,
  label,
  number,
  marking,
  textColour,
  isDisabled,
  onPress,
}: DayButtonProps) => (
  <Pressable
    testID={testID}
    role="button"
    aria-label={label}
    {...describeSelected(marking.selected ?? false)}
    disabled={isDisabled}
    onPress={onPress}
    style={styles.cell}
  >
    <View
      style={[
        styles.band,
        { backgroundColor: marking.color },
        marking.startingDay && styles.start,
        marking.endingDay && styles.end,
      ]}
    >
      <PlainText
        maxFontSizeMultiplier={LARGEST_DAY_SCALE}
        style={[styles.number, { color: textColour }]}
      >
        {number}
      </PlainText>
    </View>
  </Pressable>
);

const { height, gap, capRadius } = DAY_BUTTON;

/**
 * A day that both starts and ends its marking gets both pairs of round corners, which makes a
 * pill.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, height, paddingVertical: gap },
  band: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  start: { borderTopLeftRadius: capRadius, borderBottomLeftRadius: capRadius },
  end: { borderTopRightRadius: capRadius, borderBottomRightRadius: capRadius },
  number: {
    fontFamily: CALENDAR_THEME.textDayFontFamily,
    fontSize: CALENDAR_THEME.textDayFontSize,
    lineHeight: 16,
  },
});

import dayjs from 'dayjs';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { ringInside } from '@/components/shared/focusRing';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { describeSelected } from '@/platform/roles';

import { moveByArrows } from './arrowKeys';
import { CALENDAR_THEME } from './constants';
import type { DayMarking } from './selection';

type Marking = Partial<DayMarking> & { disabled?: boolean };

/** Passed by the list to each cell. */
export type CalendarDayProps = {
  /** "YYYY-MM-DD" */
  date: string;
  state: 'disabled' | 'today' | '';
  marking?: Marking;
  onPress: (date: string) => void;
  testID?: string;
};

export const CalendarDay = memo(function CalendarDay({
  date,
  state,
  marking = {},
  onPress,
  testID,
}: CalendarDayProps) {
  const number = Number(date.slice(-2));
  const isDisabled = marking.disabled ?? state === 'disabled';
  return (
    <Pressable
      {...ringInside}
      testID={testID}
      role="button"
      aria-label={dayjs(date).format('dddd, D MMMM YYYY')}
      {...describeSelected(marking.selected ?? false)}
      {...moveByArrows(number === 1 || state === 'today')}
      disabled={isDisabled}
      onPress={() => onPress(date)}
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
          allowFontScaling={false}
          style={[styles.number, { color: getTextColour(marking, isDisabled) }]}
        >
          {number}
        </PlainText>
      </View>
    </Pressable>
  );
});

function getTextColour({ selected, textColor }: Marking, isDisabled: boolean) {
  if (textColor) return textColor;
  if (selected) return Colours.Greyscale.White;
  return isDisabled ? Colours.Greyscale.SmokeGrey : Colours.Greyscale.Charcoal;
}

/** Large enough to touch. The coloured band is smaller, which leaves a gap between weeks. */
const CELL_HEIGHT = 44;
const CAP_RADIUS = 18;

const styles = StyleSheet.create({
  cell: { flex: 1, height: CELL_HEIGHT, paddingVertical: spaceTokens.xxs },
  band: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  start: { borderTopLeftRadius: CAP_RADIUS, borderBottomLeftRadius: CAP_RADIUS },
  end: { borderTopRightRadius: CAP_RADIUS, borderBottomRightRadius: CAP_RADIUS },
  number: {
    fontFamily: CALENDAR_THEME.textDayFontFamily,
    fontSize: CALENDAR_THEME.textDayFontSize,
    lineHeight: 16,
  },
});

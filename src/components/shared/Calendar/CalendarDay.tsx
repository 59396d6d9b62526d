/*
 * Turns a date and its marking into the label, number and colours of one day button. It is
 * memoised, so a cell is drawn again only when one of its properties changes, and it hands its own
 * date to onPress, so that all cells can share one handler.
 */
import dayjs from 'dayjs';
import { memo } from 'react';

import { Colours } from '@/components/shared/tokens';

import { DayButton } from './DayButton';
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
  // The marking decides if it says anything, even false. Only without it does the state count.
  const isDisabled = marking.disabled ?? state === 'disabled';
  // '2026-06-05' ends in '05', which becomes 5.
  const number = Number(date.slice(-2));
  return (
    <DayButton
      testID={testID}
      label={dayjs(date).format('dddd, D MMMM YYYY')}
      number={number}
      marking={marking}
      textColour={getTextColour(marking, isDisabled)}
      isDisabled={isDisabled}
      isTabStop={number === 1 || state === 'today'}
      onPress={() => onPress(date)}
    />
  );
});

function getTextColour({ selected, textColor }: Marking, isDisabled: boolean) {
  // The colour of the marking goes first, so the middle days of a period stay dark although they
  // are selected too.
  if (textColor) return textColor;
  if (selected) return Colours.Greyscale.White;
  return isDisabled ? Colours.Greyscale.SmokeGrey : Colours.Greyscale.Charcoal;
}

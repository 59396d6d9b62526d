import type { StyleProp, ViewStyle } from 'react-native';

export type DateChoice = {
  /** The day that the calendar opens on. */
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Hears of real choices only: leaving the calendar reports nothing. */
  onChoose: (day: Date) => void;
};

export type InlineCalendarProps = DateChoice & {
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

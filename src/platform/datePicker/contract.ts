import type { StyleProp, ViewStyle } from 'react-native';

export type DateChoice = {
  /** The initially selected day. */
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** Called only when a date is chosen, not when the calendar is closed. */
  onChoose: (day: Date) => void;
};

export type InlineCalendarProps = DateChoice & {
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

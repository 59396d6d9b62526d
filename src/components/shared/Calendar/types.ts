import type { DayMarking } from './selection';

export type DayButtonProps = {
  testID?: string;
  /** Read out, since the number alone doesn't name the day. */
  label: string;
  number: number;
  marking: Partial<DayMarking>;
  textColour: string;
  isDisabled: boolean;
  /** Where the Tab key stops in a browser. Phones can focus every day. */
  isTabStop: boolean;
  onPress: () => void;
};

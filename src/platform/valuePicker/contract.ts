import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PickerItem<Value = string> = {
  /** What the open list shows. Several items may share a value; the first of them is marked. */
  label: string;
  value: Value;
  /** What the closed field shows instead of the label. */
  inputLabel?: string;
};

export type Choice<Value = string> = {
  items: readonly PickerItem<Value>[];
  /** Stands first in the list and shows while nothing is chosen. */
  placeholder?: PickerItem<Value>;
  value?: Value | null;
  onValueChange: (value: Value) => void;
  disabled?: boolean;
  /** The spoken name of the field. */
  accessibilityLabel?: string;
  testID?: string;
};

export type ValuePickerProps = Choice & {
  /** Draws the closed field around the text that it is handed. */
  children: (shown: string) => ReactNode;
};

/** The list itself, where it is placed: a wheel on iPhones, a field that opens on Android phones. */
export type ValueListProps<Value> = Choice<Value> & { style?: StyleProp<ViewStyle> };

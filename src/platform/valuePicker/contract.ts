import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PickerItem<Value = string> = {
  /** Shown in the open list. If several items have the same value, the first one is selected. */
  label: string;
  value: Value;
  /** Shown in the closed field instead of the label. */
  inputLabel?: string;
};

export type Choice<Value = string> = {
  items: readonly PickerItem<Value>[];
  /** The first item of the list, shown until something is chosen. */
  placeholder?: PickerItem<Value>;
  value?: Value | null;
  onValueChange: (value: Value) => void;
  disabled?: boolean;
  /** Read out by screen readers. */
  accessibilityLabel?: string;
  testID?: string;
};

export type ValuePickerProps = Choice & {
  /** `focus` leads on to the list, as the keyboard's return key does. */
  ref?: Ref<{ focus: () => void }>;
  /** Renders the closed field with the given text. */
  children: (shown: string) => ReactNode;
};

/** The list itself, shown inline: a wheel on iPhones, a field that opens a list on Android. */
export type ValueListProps<Value> = Choice<Value> & { style?: StyleProp<ViewStyle> };

import type { ReactNode } from 'react';

export type PickerItem = {
  /** What the open list shows. */
  label: string;
  value: string;
  /** What the closed field shows instead of the label. */
  inputLabel?: string;
  /** Tells items apart that share a value; the value itself when absent. */
  key?: string;
};

export type ValuePickerProps = {
  items: readonly PickerItem[];
  /** Stands first in the list and shows while nothing is chosen. */
  placeholder?: PickerItem;
  value?: string | null;
  onValueChange: (value: string) => void;
  disabled?: boolean;
  /** The spoken name of the field. */
  accessibilityLabel?: string;
  testID?: string;
  /** Draws the closed field. */
  children: (shown: PickerItem | undefined) => ReactNode;
};

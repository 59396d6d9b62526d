import type { ReactNode } from 'react';

export type PickerItem = {
  /** What the open list shows. Several items may share a value; the first of them is marked. */
  label: string;
  value: string;
  /** What the closed field shows instead of the label. */
  inputLabel?: string;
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
  /** Draws the closed field around the text that it is handed. */
  children: (shown: string) => ReactNode;
};

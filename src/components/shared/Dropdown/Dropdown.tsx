import type { PickerItem } from '@/platform/valuePicker/contract';

export type DropdownProps = {
  testID?: string;
  error?: boolean;
  disabled?: boolean;
  label?: string;
  /** The hint or error under the field. */
  children?: string;
  items: readonly PickerItem[];
  /** Shown while nothing is chosen; a plain text stands for an item without a value. */
  placeholder?: PickerItem | string;
  value?: string | null;
  onValueChange: (value: string) => void;
};

export function Dropdown(_props: DropdownProps) {
  return null;
}

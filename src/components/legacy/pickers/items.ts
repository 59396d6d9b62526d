export type PickerValue = string | number;

export type PickerItem = { text: string; value: PickerValue };

/** The same items in the words of the phone's list. */
export const getPickerItems = (items: readonly PickerItem[]) =>
  items.map(({ text, value }) => ({ label: text, value }));

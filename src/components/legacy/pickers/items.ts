export type PickerValue = string | number;

export type PickerItem = { text: string; value: PickerValue };

/** The items in the format of the phone's list. */
export const getPickerItems = (items: readonly PickerItem[]) =>
  items.map(({ text, value }) => ({ label: text, value }));

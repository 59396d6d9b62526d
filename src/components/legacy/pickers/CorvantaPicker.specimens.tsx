/*
 * Draws the single picker with and without a choice, and two pickers in a row. The single one
 * needs a parent that holds its value, so a small stateful sample wraps it; the row keeps its own
 * values and needs none.
 */
import { useState } from 'react';

import { defaultPickerStyles } from '@/components/legacy/inputs/styles';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { CorvantaMultiPicker } from './CorvantaMultiPicker';
import { CorvantaPicker } from './CorvantaPicker';
import type { PickerValue } from './items';

/**
 * The empty value is a real item, so a choice can be undone in the list. The other values are
 * numbers, and only their texts are strings.
 */
const amounts = [
  { text: 'Select amount', value: '' },
  ...[100, 200, 300, 400, 500, 600].map(value => ({ text: String(value), value })),
];

/**
 * `first` only sets the starting value; later choices replace it in state.
 */
function Sample({ first }: { first: PickerValue }) {
  const [value, setValue] = useState(first);
  return (
    <CorvantaPicker
      {...defaultPickerStyles}
      accessibilityLabel="Points"
      items={amounts}
      placeholder="Select amount"
      value={value}
      onChangeValue={setValue}
      index={0}
    />
  );
}

const hours = ['07', '08', '09'].map(text => ({ text, value: text }));

export const specimens: Specimens = {
  'nothing chosen': { Draw: () => <Sample first="" /> },
  chosen: { Draw: () => <Sample first={300} /> },
  'several in a row': {
    // The reported values can be dropped, because the pickers remember them.
    Draw: () => (
      <CorvantaMultiPicker
        {...defaultPickerStyles}
        accessibilityLabel="Hour"
        pickers={[
          { defaultValue: '07', items: hours },
          { defaultValue: '09', items: hours },
        ]}
        onChangeValue={() => {}}
        index={1}
      />
    ),
  },
};

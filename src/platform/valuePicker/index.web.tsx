import type { CSSProperties } from 'react';
import { View } from 'react-native';

import { getChoices } from './choices';
import type { ValuePickerProps } from './contract';

export type { PickerItem, ValuePickerProps } from './contract';

/** The browser's own list, laid unseen over the field that the app draws. */
export function ValuePicker({
  items,
  placeholder,
  value,
  onValueChange,
  disabled = false,
  accessibilityLabel,
  testID,
  children,
}: ValuePickerProps) {
  const { choices, position, text } = getChoices({ items, placeholder, value });

  return (
    <View>
      <View aria-hidden>{children(text)}</View>
      <select
        data-testid={testID}
        aria-label={accessibilityLabel}
        disabled={disabled}
        // Values and labels repeat, so a choice is known by its place.
        value={position}
        onChange={event => {
          const choice = choices[Number(event.target.value)];
          if (choice) onValueChange(choice.value);
        }}
        style={unseen}
      >
        {position === -1 && <option value={-1} hidden />}
        {choices.map(({ label }, index) => (
          <option key={index} value={index} style={readable}>
            {label}
          </option>
        ))}
      </select>
    </View>
  );
}

/** Transparent, not invisible: the focus ring has to show. A smaller font makes phones zoom in. */
const unseen: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  margin: 0,
  padding: 0,
  border: 0,
  borderRadius: 4,
  appearance: 'none',
  background: 'transparent',
  color: 'transparent',
  fontSize: 16,
  cursor: 'pointer',
};

const readable: CSSProperties = { color: 'black', background: 'white' };

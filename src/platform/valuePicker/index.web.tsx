import { useDeferredValue, useImperativeHandle, useRef } from 'react';
import type { CSSProperties, Ref } from 'react';
import { View } from 'react-native';

import { isIOS } from '@/config/device';

import { getChoices } from './choices';
import type { Choice, ValueListProps, ValuePickerProps } from './contract';

export type { PickerItem, ValueListProps, ValuePickerProps } from './contract';

/** A native list, placed invisibly over the field that the app draws. */
export function ValuePicker({ children, ref, ...choice }: ValuePickerProps) {
  const select = useRef<HTMLSelectElement>(null);
  useImperativeHandle(ref, () => ({ focus: () => select.current?.focus() }), []);
  return (
    <View>
      <View aria-hidden>{children(getChoices(choice).text)}</View>
      <Select {...choice} ref={select} style={unseen} />
    </View>
  );
}

/**
 * An open list in place of an iPhone's wheel, and a closed one in place of an Android phone's
 * field.
 */
export function ValueList<Value>({ style, ...choice }: ValueListProps<Value>) {
  return (
    <View style={style}>
      <Select {...choice} style={isIOS ? openList : closedList} rows={isIOS ? OPEN_ROWS : 1} />
    </View>
  );
}

const OPEN_ROWS = 5;

type SelectProps<Value> = Choice<Value> & {
  style: CSSProperties;
  rows?: number;
  ref?: Ref<HTMLSelectElement>;
};

function Select<Value>({
  items,
  placeholder,
  value,
  onValueChange,
  disabled = false,
  accessibilityLabel,
  testID,
  style,
  rows,
  ref,
}: SelectProps<Value>) {
  const { choices, position } = getChoices({ items, placeholder, value });
  // A closed list shows one choice. The others follow, so that hundreds of countries don't hold up
  // the form around them.
  const isWhole = useDeferredValue(true, rows === OPEN_ROWS);
  return (
    <select
      ref={ref}
      data-testid={testID}
      aria-label={accessibilityLabel}
      disabled={disabled}
      size={rows}
      // Identified by position, since values and labels may repeat.
      value={position}
      onChange={event => {
        const choice = choices[Number(event.target.value)];
        if (choice) onValueChange(choice.value);
      }}
      style={style}
    >
      {position === -1 && <option value={-1} hidden />}
      {choices.map(
        ({ label }, index) =>
          (isWhole || index === position) && (
            <option key={index} value={index} style={rows === OPEN_ROWS ? row : readable}>
              {label}
            </option>
          ),
      )}
    </select>
  );
}

/** With a smaller font phones would zoom in. */
const plain: CSSProperties = {
  boxSizing: 'border-box',
  width: '100%',
  height: '100%',
  margin: 0,
  padding: 0,
  border: 0,
  borderRadius: 4,
  background: 'transparent',
  fontFamily: 'ABCSocial-Regular',
  fontSize: '1rem',
  cursor: 'pointer',
};

/** Transparent instead of hidden, so that the focus ring is visible. */
const unseen: CSSProperties = {
  ...plain,
  position: 'absolute',
  inset: 0,
  appearance: 'none',
  color: 'transparent',
};

const closedList: CSSProperties = { ...plain, padding: '0 12px', color: '#55565A' };

const openList: CSSProperties = { ...closedList, padding: 4 };

const readable: CSSProperties = { color: 'black', background: 'white' };

const row: CSSProperties = { padding: '10px 8px', borderRadius: 4, textAlign: 'center' };

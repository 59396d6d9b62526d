/*
 * Draws a value picker on phones in two ways that share `ValueList`, a wrapper around the system's
 * picker. On Android the list lies almost transparent over the drawn field and takes the touches
 * itself; on iPhones a pressable field opens a sheet that holds the wheel. `getChoices` supplies
 * both the text of the closed field and the position in the list, so the two agree. The chosen
 * value stays with the caller: a choice goes out through `onValueChange` and comes back as
 * `value`.
 */
import { Picker } from '@react-native-picker/picker';
import type { PickerProps } from '@react-native-picker/picker';
import { useImperativeHandle, useRef, useState } from 'react';
import type { Ref } from 'react';
import { Button, Keyboard, Modal, Pressable, StyleSheet, View } from 'react-native';

import { isIOS } from '@/config/device';
import { i18n } from '@/localisation';

import { getChoices } from './choices';
import type { ValueListProps, ValuePickerProps } from './contract';

export type { PickerItem, ValueListProps, ValuePickerProps } from './contract';

/** Opens a wheel in a sheet on iPhones, and the system's list on Android. */
export function ValuePicker(props: ValuePickerProps) {
  return isIOS ? <WheelPicker {...props} /> : <ListPicker {...props} />;
}

/**
 * The drawn field is hidden from screen readers because the picker above it carries the label and
 * the chosen text; otherwise both would be read. `disabled`, `testID` and the label stay in `list`
 * and so reach the picker.
 */
function ListPicker({ children, ref, ...list }: ValuePickerProps) {
  const picker = useRef<Picker<number>>(null);
  useImperativeHandle(ref, () => ({ focus: () => picker.current?.focus() }), []);
  return (
    <View>
      <View aria-hidden importantForAccessibility="no-hide-descendants">
        {children(getChoices(list).text)}
      </View>
      <ValueList {...list} ref={picker} style={styles.unseen} />
    </View>
  );
}

/**
 * `disabled`, the label and `testID` are taken out of `list` because they belong to the closed
 * field, not to the wheel in the sheet.
 */
function WheelPicker({
  disabled,
  accessibilityLabel,
  testID,
  children,
  ref,
  ...list
}: ValuePickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    Keyboard.dismiss();
    setIsOpen(true);
  };
  // The empty dependencies are fine because `open` uses nothing that changes between renders:
  // `setIsOpen` keeps its identity.
  useImperativeHandle(ref, () => ({ focus: open }), []);
  const { text } = getChoices(list);
  const close = () => setIsOpen(false);

  return (
    <>
      <Pressable
        testID={testID}
        role="combobox"
        aria-label={accessibilityLabel}
        aria-valuetext={text}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={open}
      >
        {children(text)}
      </Pressable>
      <Modal visible={isOpen} transparent animationType="slide" onRequestClose={close}>
        <Pressable style={styles.page} onPress={close} accessible={false} />
        <View style={styles.sheet}>
          <View style={styles.toolbar}>
            <Button title={i18n.t('common.close')} onPress={close} />
          </View>
          <ValueList {...list} />
        </View>
      </Modal>
    </>
  );
}

export function ValueList<Value>({
  items,
  placeholder,
  value,
  onValueChange,
  disabled = false,
  accessibilityLabel,
  style,
  ...picker
}: ValueListProps<Value> & { ref?: Ref<Picker<number>> }) {
  // Positions count the placeholder: with one, the first item is 1, and a `value` that matches
  // nothing gives 0. Without one it gives -1.
  const { choices, position, text } = getChoices({ items, placeholder, value });
  // TalkBack reads a label in place of what is chosen.
  const spokenLabel = isIOS
    ? accessibilityLabel
    : [accessibilityLabel, text].filter(Boolean).join(', ');
  return (
    <Picker<number>
      {...picker}
      accessibilityLabel={spokenLabel}
      enabled={!disabled}
      // It is rendered as a view, although its type expects a text style.
      style={style as PickerProps['style']}
      // Identified by position, since values and labels may repeat.
      selectedValue={position}
      onValueChange={index => {
        // `index` refers to `choices`, not `items`. At position 1 a reported 1 is dropped, while a
        // 2 passes on the value of `choices[2]`.
        const choice = choices[index];
        // Android reports the selected item once on its own.
        if (choice && index !== position) onValueChange(choice.value);
      }}
    >
      {choices.map(({ label }, index) => (
        <Picker.Item key={index} label={label} value={index} />
      ))}
    </Picker>
  );
}

const styles = StyleSheet.create({
  // Not 0, since TalkBack ignores fully transparent elements.
  unseen: { ...StyleSheet.absoluteFill, opacity: 0.01 },
  page: { flex: 1 },
  sheet: { backgroundColor: '#F2F2F2', paddingBottom: 24 },
  toolbar: { alignItems: 'flex-end', padding: 8, borderBottomWidth: StyleSheet.hairlineWidth },
});

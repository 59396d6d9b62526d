/*
 * Combines a label, a picker and a line for a hint or error into one form field. The picker works
 * out the text to show and hands it to the closed field, while this component decides on the
 * colours from the error and disabled flags and on whether a value is chosen. It stores nothing:
 * the value comes from the parent, and a choice goes back through the picker's callback.
 */
import { View } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { getSpokenLabel } from '@/components/shared/CorvantaTextInput/spokenField';
import { TextWithIcon } from '@/components/shared/TextWithIcon';
import { ValuePicker } from '@/platform/valuePicker';
import type { PickerItem, ValuePickerProps } from '@/platform/valuePicker';

import { ClosedField } from './ClosedField';
import {
  dropdownDefaultStyles,
  dropdownDisabledStyles,
  dropdownErrorStyles,
  styles,
} from './Dropdown.styles';

export type DropdownProps = Omit<ValuePickerProps, 'children' | 'placeholder'> & {
  error?: boolean;
  /**
   * Shown above the field and also part of what a screen reader says.
   */
  label?: string;
  /** The hint or error below the field. */
  children?: string;
  /** Shown until something is chosen. A text is turned into an item without a value. */
  placeholder?: PickerItem | string;
};

/**
 * The remaining properties go to the picker as they are, after the ones set here, so a caller's
 * own accessibility label would win. A placeholder text such as "Choose" becomes an item with an
 * empty value.
 */
export function Dropdown({
  testID,
  error = false,
  disabled = false,
  label,
  children,
  placeholder,
  ...picker
}: DropdownProps) {
  const look = getLook({ error, disabled });
  // Compares with the items, not just with undefined, so a value that matches none of them still
  // gets the placeholder's colour.
  const isChosen = picker.items.some(({ value }) => value === picker.value);

  return (
    <View testID={testID && `dropdown-${testID}`} style={styles.wrapper}>
      {label && (
        <View style={styles.label}>
          <CorvantaText>{label}</CorvantaText>
        </View>
      )}
      <View testID={testID && `dropdown-picker-${testID}`}>
        <ValuePicker
          accessibilityLabel={getSpokenLabel({ label, isError: error, errorLabel: children })}
          placeholder={
            typeof placeholder === 'string' ? { label: placeholder, value: '' } : placeholder
          }
          disabled={disabled}
          {...picker}
        >
          {shown => (
            <ClosedField
              text={shown}
              textColour={isChosen ? undefined : look.placeholderColour}
              isDisabled={disabled}
              style={look.input}
            />
          )}
        </ValuePicker>
      </View>
      {Boolean(children) && (
        <View style={styles.line}>
          <TextWithIcon
            textVariant="BodyMCollapsed"
            colourVariant={error ? 'red' : 'grey'}
            icon={error ? 'exclamation' : 'information'}
          >
            {children}
          </TextWithIcon>
        </View>
      )}
    </View>
  );
}

/** A disabled field shows no error. */
function getLook({ error, disabled }: { error: boolean; disabled: boolean }) {
  // Comes before the error, so a field with both flags gets the disabled box. The line below reads
  // the error flag itself and stays red.
  if (disabled) return dropdownDisabledStyles;
  return error ? dropdownErrorStyles : dropdownDefaultStyles;
}

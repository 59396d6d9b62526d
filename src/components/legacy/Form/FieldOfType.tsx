/*
 * Maps one field of a form's schema to the input that draws it. The value, the error flags and the
 * focus state all come from outside, and a change goes straight back through `onChange`, so
 * nothing is stored here. Types with a label, an error text or an info box get these drawn around
 * the input or passed into it. What is spread last wins, so the order of the props decides whether
 * the schema or the form has the final say.
 */
import type { ReactNode } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

import {
  Checkbox,
  CorvantaDateInput,
  InfoBox,
  LegacyCorvantaTextInput,
} from '@/components/legacy/inputs';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { LegacyCorvantaPasswordInput } from '@/components/legacy/password';
import {
  CorvantaDatePicker,
  CorvantaMultiPicker,
  CorvantaPicker,
  FauxInput,
} from '@/components/legacy/pickers';
import { CorvantaClubNumberInput } from '@/components/shared/CorvantaClubNumberInput';

import { FORM_INSTRUCTIONS } from './schema';
import type { FormField, FormValue } from './schema';

/**
 * Passed on as one group, so the form can decide what the keyboard's return key does in a field.
 */
export type ReturnKeyProps = Pick<
  TextInputProps,
  'returnKeyType' | 'onSubmitEditing' | 'blurOnSubmit'
>;

type FieldOfTypeProps = {
  field: FormField;
  name: string;
  /** The field's position in the form, used in test ids. */
  index: number;
  value: FormValue;
  /**
   * Separate from `showErrorMessage`, so a field can be marked as wrong without its text being
   * shown.
   */
  isError: boolean;
  showErrorMessage: boolean;
  isFocused: boolean;
  onFocusHandler: (name: string, field: TextInput) => void;
  onChange: (value: FormValue) => void;
  /**
   * Reaches the 'text', 'inputLabelWithError', 'password' and 'date' fields. The other types
   * ignore it.
   */
  returnKeyProps: ReturnKeyProps;
  onScrollHandler?: (distance: number) => void;
};

/** Draws a field with the component for its type. */
export function FieldOfType({
  field,
  name,
  index,
  value,
  isError,
  showErrorMessage,
  isFocused,
  onFocusHandler,
  onChange,
  returnKeyProps,
  onScrollHandler,
}: FieldOfTypeProps): ReactNode {
  // Goes to the text, date and both password inputs, which report their focus under the field's
  // name.
  const cursor = { name, isFocused, onFocusHandler };
  // The typed inputs take a string, while a form value may also be a number. The value must not be
  // undefined, which would appear as the word "undefined".
  const text = String(value);

  switch (field.type) {
    case 'text':
      // The field's own props come last, so the schema can override whatever is set above them,
      // the test id and the return key included.
      return (
        <LegacyCorvantaTextInput
          testID={`mainInputField-${index}`}
          {...cursor}
          value={text}
          isError={isError}
          showErrorMessage={showErrorMessage}
          onChangeText={onChange}
          {...returnKeyProps}
          {...withoutOwnProps(field.props)}
        />
      );
    case 'inputLabelWithError':
      // Label, hint and error text are taken out of their nested props, and hint and error may be
      // missing. Whether the error applies depends on `isError` alone, as `showErrorMessage` isn't
      // used for this type.
      return (
        <CorvantaClubNumberInput
          testID={`mainInputField-${index}`}
          name="membershipNumber"
          keyboardType="number-pad"
          label={field.props.labelProps.label}
          hint={field.props.hintProps?.label}
          isError={isError}
          errorLabel={field.props.errorProps?.label}
          errorRole="alert"
          value={text}
          onChangeText={onChange}
          {...returnKeyProps}
          {...withoutOwnProps(field.props)}
        />
      );
    case 'password':
      return (
        <LegacyCorvantaPasswordInput
          testID="passwordInputField"
          {...cursor}
          value={text}
          isError={isError}
          showErrorMessage={showErrorMessage}
          onChangeTextHandler={onChange}
          {...returnKeyProps}
          {...withoutOwnProps(field.props)}
        />
      );
    case 'passwordLabelWithError': {
      // The error text is drawn below the input here, so the input only learns that it is wrong
      // and isn't given `showErrorMessage`. Otherwise the message would have two places to appear.
      const { labelProps, errorProps, inputProps, infoBoxProps } = field.props;
      return (
        <>
          <Header testID={`passwordInputFieldHeader-${index}`} {...labelProps} />
          <LegacyCorvantaPasswordInput
            testID="passwordInputField"
            accessibilityLabel={labelProps.label}
            {...cursor}
            value={text}
            isError={isError}
            onChangeTextHandler={onChange}
            {...inputProps}
          />
          {showErrorMessage && (
            <LegacyCorvantaText
              testID={`passwordInputFieldValidation-${name}`}
              style={errorProps.styles}
            >
              {errorProps.label}
            </LegacyCorvantaText>
          )}
          {infoBoxProps && <InfoBox {...infoBoxProps} />}
        </>
      );
    }
    case 'checkbox':
      // The handler follows the spread, so nothing in the field's props can replace the form's
      // own.
      return <Checkbox {...field.props} onPressHandler={onChange} />;
    case 'date':
      return (
        <CorvantaDateInput
          {...cursor}
          value={text}
          isError={isError}
          showErrorMessage={showErrorMessage}
          onChangeText={onChange}
          {...returnKeyProps}
          {...withoutOwnProps(field.props)}
        />
      );
    case 'datePicker': {
      // The picker's own props come before the error, value and handler, so they can change the
      // spoken label but not what the form controls. The error text is passed in, and `isError`
      // alone decides whether it applies.
      const { labelProps, errorProps, datepickerProps } = field.props;
      return (
        <>
          <Header testID={`datePickerHeader-${index}`} {...labelProps} />
          <CorvantaDatePicker
            accessibilityLabel={labelProps.label}
            {...datepickerProps}
            errorConfig={errorProps}
            showError={isError}
            value={text}
            onChangeValue={onChange}
          />
        </>
      );
    }
    case 'picker': {
      // A number stays a number, because items may have numeric values: 300 is passed as 300, not
      // as "300". Everything else is passed as text.
      const { labelProps, pickerProps } = field.props;
      return (
        <>
          <Header testID={`selectionPickerHeader-${index}`} {...labelProps} />
          <CorvantaPicker
            accessibilityLabel={labelProps.label}
            {...pickerProps}
            value={typeof value === 'number' ? value : text}
            onChangeValue={onChange}
            onScrollHandler={onScrollHandler}
            index={index}
          />
        </>
      );
    }
    case 'multiPicker': {
      // As with the single picker, the schema's props come first, so the form's handler and index
      // can't be replaced by them.
      const { labelProps, pickerProps } = field.props;
      return (
        <>
          <Header testID={`multiPickerHeader-${index}`} {...labelProps} />
          <CorvantaMultiPicker
            accessibilityLabel={labelProps.label}
            {...pickerProps}
            onChangeValue={onChange}
            index={index}
          />
        </>
      );
    }
    case 'faux':
      // Drawn from the schema's props alone. It gets no form value and reports no change, so what
      // a press does is up to those props.
      return <FauxInput {...field.props} />;
    case FORM_INSTRUCTIONS: {
      // A text between the inputs, without value, error or focus.
      const { fontType, styles, label } = field.props;
      return (
        <LegacyCorvantaText
          testID={`inputFieldInstructions-${index}`}
          fontType={fontType}
          style={styles}
        >
          {label}
        </LegacyCorvantaText>
      );
    }
  }
}

/**
 * Not passed on: the platform's field has an `onChange` too, and would call it with its own event.
 */
function withoutOwnProps<Props extends { onChange?: unknown; defaultValue?: unknown }>({
  onChange: _onChange,
  defaultValue: _defaultValue,
  ...props
}: Props) {
  // Returns a new object and leaves the schema's own untouched. `defaultValue` is dropped as well,
  // since these inputs already get their text through `value`.
  return props;
}

type HeaderProps = {
  testID: string;
  label: string;
  styles?: React.ComponentProps<typeof LegacyCorvantaText>['style'];
};

/**
 * The visible heading of the labelled password, date picker and picker fields. It isn't linked to
 * the input below it, which is why those cases also pass the same text as an accessibility label.
 */
function Header({ testID, label, styles }: HeaderProps) {
  return (
    <LegacyCorvantaText testID={testID} fontType="medium" style={styles}>
      {label}
    </LegacyCorvantaText>
  );
}

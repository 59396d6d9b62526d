/*
 * Draws a column of fields from a schema and keeps their values, error flags, focus and input
 * references in one flat state. Fields report focus and changes through `onFocus` and `onChange`,
 * and the next render passes the new state back down to them. Both the button and the return key
 * of the last field end in `onButtonPress`, which either validates and submits cleaned values or
 * hands over the raw state. Since field names are state keys, they must not collide with
 * `inputRefs`, `focusedField` or another field's flags.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextInput } from 'react-native';

import { CardSection } from '@/components/legacy/CardSection';
import { fill } from '@/components/legacy/fill';
import { Button, ButtonSize, ButtonTypes } from '@/components/shared/Button';

import { FieldOfType } from './FieldOfType';
import type { ReturnKeyProps } from './FieldOfType';
import { FORM_INSTRUCTIONS } from './schema';
import type { FormField, FormFields, FormSchema, FormValue } from './schema';

export type FormProps = {
  /** Read once, for the initial values. Pass a new `key` for a new form. */
  schema: FormSchema;
  /**
   * Declared as a method, so that a screen can narrow the type of the values. Without it there is
   * no button.
   */
  onSubmitHandler?(values: Record<string, unknown>): void;
  /**
   * Called once per failed validation, however many fields are invalid.
   */
  onErrorHandler?: () => void;
  isLoading?: boolean;
  onScrollHandler?: (distance: number) => void;
};

/** Also holds each field's value under its name, and its two flags. */
type FormState = Record<string, unknown> & {
  /**
   * Filled on focus, so it holds only inputs that have had the focus at least once.
   */
  inputRefs: Record<string, TextInput>;
  focusedField?: string;
};

/** Marks the field as invalid. */
const errorKey = (name: string) => `is${name}Error`;

/** Makes the field show its error. */
const messageKey = (name: string) => `is${name}ErrorMessage`;

/**
 * Builds both flags for one field: the name 'a' gives `isaError` and `isaErrorMessage`.
 */
const setFlags = (name: string, isFaulty: boolean) => ({
  [errorKey(name)]: isFaulty,
  [messageKey(name)]: isFaulty,
});

/** Only changes of texts and lists make another field validate. */
const isFilled = (value: unknown) =>
  (typeof value === 'string' || Array.isArray(value)) && value.length > 0;

const trim = (value: FormValue) => (typeof value === 'string' ? value.trim() : value);

export class Form extends Component<FormProps, FormState> {
  /**
   * `createDefaultState` has to be a prototype method: arrow properties such as `clearFocus` are
   * assigned after this initializer and don't exist yet.
   */
  override state: FormState = {
    ...this.createDefaultState(),
    inputRefs: {},
    focusedField: undefined,
  };

  /**
   * Looks at the field after `index` and skips notes by calling itself. In `{ a, note, b }`, index
   * 0 finds the note, retries with index 1, finds `b` and returns 'next'. If only notes follow,
   * the recursion runs off the end and the key submits.
   */
  getDefaultReturnKeyProps(fields: FormFields, index: number): ReturnKeyProps {
    const following = Object.entries(fields)[index + 1];
    if (!following) {
      const submit = () => {
        this.clearFocus();
        this.onButtonPress();
      };
      return { returnKeyType: 'done', onSubmitEditing: submit, blurOnSubmit: true };
    }
    const [name, { type }] = following;
    switch (type) {
      case FORM_INSTRUCTIONS:
        return this.getDefaultReturnKeyProps(fields, index + 1);
      case 'checkbox':
      case 'faux':
        return { returnKeyType: 'default', onSubmitEditing: this.clearFocus, blurOnSubmit: true };
      default:
        return {
          returnKeyType: 'next',
          // Only records the name. The target is told through `isFocused` on the next render, so
          // it needs no earlier entry in `inputRefs`.
          onSubmitEditing: () => this.focusField(name),
          blurOnSubmit: false,
        };
    }
  }

  clearFocus = () => {
    for (const input of Object.values(this.state.inputRefs)) input.blur();
    this.setState({ focusedField: undefined });
  };

  focusField(focusedField: string) {
    this.setState({ focusedField });
  }

  /**
   * Notes get no entry, as they have no value. With `||`, a default of 0 or false also starts as
   * an empty string.
   */
  createDefaultState(): Record<string, FormValue> {
    const fields = Object.entries(this.props.schema.fields);
    return Object.fromEntries(
      fields
        .filter(([, { type }]) => type !== FORM_INSTRUCTIONS)
        .map(([name, { defaultValue }]) => [name, defaultValue || '']),
    );
  }

  /**
   * The updater form merges into the latest `inputRefs`, so two focus events in one batch don't
   * lose a reference.
   */
  onFocus = (name: string, input: TextInput) =>
    this.setState(({ inputRefs }) => ({
      inputRefs: { ...inputRefs, [name]: input },
      focusedField: name,
      ...setFlags(name, false),
    }));

  /**
   * Typing clears the error mark but not the message flag, which is reset by focusing or by a
   * later failed validation that finds this field valid. The field's own `onChange` gets the value
   * as typed.
   */
  onChange = (name: string, value: FormValue) => {
    this.setState({ [name]: value, [errorKey(name)]: false });
    this.props.schema.fields[name]?.props.onChange?.(value);
  };

  onButtonPress = () => {
    const { schema, onSubmitHandler } = this.props;
    if (schema.hasValidation) this.validateFields(schema.fields, onSubmitHandler);
    else onSubmitHandler?.(this.state);
  };

  private getValue(name: string): FormValue {
    return (this.state[name] as FormValue | undefined) ?? '';
  }

  /**
   * Falls back on any falsy value, so 0 and false are replaced as well: 0 without a default
   * becomes an empty string. An empty list is truthy and is kept.
   */
  private getCandidate(name: string, { props }: FormField): FormValue {
    return this.getValue(name) || props.defaultValue || '';
  }

  /**
   * The trigger is read from the state alone, so a default in the trigger's `props` doesn't count
   * as filled.
   */
  private isValid(name: string, field: FormField): boolean {
    const { validator, validatorTriggerField } = field;
    if (!validator) return true;
    if (validatorTriggerField && !isFilled(this.state[validatorTriggerField])) return true;
    return validator(this.getCandidate(name, field));
  }

  /**
   * Checks every field that has a validator, without stopping at the first failure, so that all
   * errors show together. On success the result has a key for each field in the schema, and notes
   * come out as empty strings.
   */
  validateFields(fields: FormFields, onSubmitHandler: FormProps['onSubmitHandler']) {
    this.clearFocus();
    const entries = Object.entries(fields);
    const checked = entries
      .filter(([, { validator }]) => validator)
      .map(([name, field]) => ({ name, isFaulty: !this.isValid(name, field) }));

    if (checked.some(({ isFaulty }) => isFaulty)) {
      // Valid fields are included with false flags, which removes marks left by an earlier
      // attempt. Merging them into one object needs a single state update.
      const flags = checked.map(({ name, isFaulty }) => setFlags(name, isFaulty));
      this.setState(Object.assign({}, ...flags));
      this.props.onErrorHandler?.();
      return;
    }
    onSubmitHandler?.(
      Object.fromEntries(
        entries.map(([name, field]) => [name, trim(this.getCandidate(name, field))]),
      ),
    );
  }

  renderField = (name: string, field: FormField, index: number) => {
    const { schema, onScrollHandler } = this.props;
    const { containerProps, footerComponent } = field.props;
    return (
      <CardSection key={name} {...containerProps}>
        <View style={styles.field}>
          <FieldOfType
            field={field}
            name={name}
            index={index}
            value={this.getValue(name)}
            isError={this.state[errorKey(name)] === true}
            showErrorMessage={this.state[messageKey(name)] === true}
            isFocused={this.state.focusedField === name}
            onFocusHandler={this.onFocus}
            onChange={value => this.onChange(name, value)}
            returnKeyProps={this.getDefaultReturnKeyProps(schema.fields, index)}
            onScrollHandler={onScrollHandler}
          />
          {footerComponent}
        </View>
      </CardSection>
    );
  };

  renderButton() {
    const { schema, isLoading = false } = this.props;
    return (
      <Button
        text={schema.submitButtonLabel}
        testId="default_button"
        variant={ButtonTypes.SECONDARY}
        size={ButtonSize.LARGE}
        accessibilityLabel={schema.submitButtonAccessibilityLabel || schema.submitButtonLabel}
        isLoading={isLoading}
        disabled={isLoading}
        onPressHandler={this.onButtonPress}
      />
    );
  }

  /**
   * Without a handler there is no button, but the return key of the last field can still run the
   * validation.
   */
  override render() {
    const { schema, onSubmitHandler } = this.props;
    return (
      <View style={styles.form}>
        {Object.entries(schema.fields).map(([name, field], index) =>
          this.renderField(name, field, index),
        )}
        {onSubmitHandler && this.renderButton()}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  form: { flexDirection: 'column', marginVertical: 16 },
  /** A section is a row, and a field's header is drawn above it. */
  field: fill,
});

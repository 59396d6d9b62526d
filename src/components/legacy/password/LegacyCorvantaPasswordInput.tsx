/*
 * A password field that can reveal its text and works in two modes. By default it checks the typed
 * text with `strength`, keeps text and result in its state and shows them through the frame and a
 * `StrengthBox`. With `isBasic` it shows the parent's value and error and checks nothing. In both
 * modes typing is reported to the parent, after the check if there is one. `OwnedField` handles
 * the focus.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { TextInputProps } from 'react-native';

import passwordOffIcon from '@/assets/icons/passwordOff.png';
import passwordOnIcon from '@/assets/icons/passwordOn.png';
import { OwnedField } from '@/components/legacy/inputs/OwnedField';
import type { OwnedFieldProps } from '@/components/legacy/inputs/OwnedField';
import { getShownText } from '@/components/legacy/inputs/shownText';
import type { FieldStyles } from '@/components/legacy/inputs/styles';
import { LegacyCorvantaText, WithTextStyles } from '@/components/legacy/LegacyCorvantaText';
import type { FontType, TextStyles } from '@/components/legacy/LegacyCorvantaText';
import { TEXT_COLOUR_WARNING } from '@/components/legacy/theme';
import { getSpokenField } from '@/components/shared/CorvantaTextInput/spokenField';
import { Colours } from '@/components/shared/tokens';
import { Touchable } from '@/components/shared/Touchable';
import { isIOS } from '@/config/device';
import { i18n } from '@/localisation';
import { spokenAs } from '@/platform/roles';
import { TextInput } from '@/platform/text';

import { strength } from './strength';
import type { Indicator } from './strength';
import { StrengthBox } from './StrengthBox';

/** All other props are passed to the platform's field. */
export type LegacyCorvantaPasswordInputProps = OwnedFieldProps &
  Omit<TextInputProps, 'style' | 'onChangeText'> & {
    /**
     * Called in both modes. A basic field depends on it, because it displays the `value` that the
     * parent passes back.
     */
    onChangeTextHandler: (text: string) => void;
    /**
     * The field doesn't check the password; its parent does. Otherwise it is checked while it is
     * typed.
     */
    isBasic?: boolean;
    /**
     * The parent's validation. A field that checks itself only uses a change of it to check again.
     */
    isError?: boolean;
    /** Shows only the frame, without the rule. For fields that check themselves. */
    hideError?: boolean;
    /**
     * In a basic field this shows `errorMessage` in place of the value, if the message isn't
     * empty.
     */
    showErrorMessage?: boolean;
    errorMessage?: string | null;
    label?: string | null;
    fontType?: FontType;
    styles?: FieldStyles;
  };

type PasswordFieldState = {
  /**
   * The text of a field that checks itself. A basic field displays its `value` prop instead.
   */
  value: string;
  /**
   * The parent's `isError` at first, then the result of the last check.
   */
  isError: boolean;
  /** Undefined until the first check. */
  strengthIndicator: Indicator | null;
  secureTextEntry: boolean;
};

class PasswordField extends OwnedField<
  LegacyCorvantaPasswordInputProps & { textStyles?: TextStyles },
  PasswordFieldState
> {
  /**
   * The props are read only once here. A field that checks itself doesn't take over a later change
   * of `value`.
   */
  override state: PasswordFieldState = {
    value: this.props.value ?? '',
    isError: this.props.isError ?? false,
    strengthIndicator: null,
    secureTextEntry: true,
  };

  override componentDidUpdate(previous: LegacyCorvantaPasswordInputProps) {
    // This override replaces the one that moves the focus, so without this call `isFocused` would
    // have no effect.
    super.componentDidUpdate(previous);
    // A missing `isError` counts as false, so going from undefined to false is no change.
    const hasChanged = Boolean(previous.isError) !== Boolean(this.props.isError);
    // The check sets the state and so causes another update, but in that one the previous and
    // current props agree, and it ends there.
    if (!previous.isBasic && hasChanged) this.validate(this.state.value);
  }

  /**
   * Sets text, error and indicator together, so a rendered result belongs to the rendered text.
   * Whether the text passes depends on `strength` alone, not on the parent's `isError`.
   */
  validate(text: string) {
    const { passes, indicator } = strength(text);
    this.setState({ value: text, isError: !passes, strengthIndicator: indicator });
  }

  /**
   * An arrow function, so `this` is kept when the platform's field calls it.
   */
  onChangeText = (text: string) => {
    if (!this.props.isBasic) this.validate(text);
    this.props.onChangeTextHandler(text);
  };

  /**
   * Toggles from the latest state, so two quick presses bring back the first setting.
   */
  onPasswordVisibility = () =>
    this.setState(({ secureTextEntry }) => ({ secureTextEntry: !secureTextEntry }));

  /**
   * A basic field shows the parent's value or its error message, the other kind the text of the
   * last check.
   */
  getvalue = () => (this.props.isBasic ? getShownText(this.props).value : this.state.value);

  /**
   * Nothing is shown before the first check. With `hideError` a broken rule shows only in the
   * frame, and the box appears once the password passes.
   */
  renderStrengthMessage() {
    const { strengthIndicator, isError } = this.state;
    if (!strengthIndicator || (isError && this.props.hideError)) return null;
    return <StrengthBox grade={strengthIndicator} isBroken={isError} />;
  }

  override render() {
    const {
      label,
      isBasic,
      isError,
      maxLength = 130,
      accessibilityLabel,
      fontType = 'regular',
      textStyles = {},
      styles = {},
      errorMessage,
      showErrorMessage,
      ...field
    } = this.props;
    // In a basic field the parent decides about the frame, otherwise the last check does, even if
    // the parent's `isError` differs.
    const hasFault = isBasic ? isError : this.state.isError;

    // Defaults such as the keyboard come before the spread of `field`, so a caller can replace
    // them. Value, masking and handlers come after it, because the field must control them. The
    // limit is 130 unless the caller gives one; while a message is shown, it is the message's
    // length.
    return (
      <View>
        <View
          style={[own.strip, styles.containerStyle, hasFault && [own.fault, styles.errorStyle]]}
        >
          {Boolean(label) && (
            <LegacyCorvantaText style={[own.label, styles.labelStyle]}>{label}</LegacyCorvantaText>
          )}
          <TextInput
            ref={this.field}
            placeholderTextColor={Colours.Greyscale.SteelGrey}
            {...getSpokenField({
              label: accessibilityLabel || label || undefined,
              isError: hasFault,
            })}
            autoCapitalize="none"
            autoCorrect={false}
            // With its other keyboards an iPhone makes an apostrophe curly while the password is shown.
            keyboardType={isIOS ? 'ascii-capable' : 'default'}
            {...field}
            value={this.getvalue()}
            maxLength={getShownText({ maxLength, errorMessage, showErrorMessage }).maxLength}
            secureTextEntry={this.state.secureTextEntry}
            onChangeText={this.onChangeText}
            onFocus={this.onFocus}
            style={[{ fontFamily: textStyles[fontType] }, own.input, styles.inputStyle]}
          />
          {this.renderRevealToggle()}
        </View>
        {this.renderStrengthMessage()}
      </View>
    );
  }

  /**
   * The spoken label names what the next press does: while the text is hidden, it offers to show
   * it.
   */
  private renderRevealToggle() {
    const { secureTextEntry } = this.state;
    return (
      <Touchable
        testID="revealPasswordButton"
        {...spokenAs.imageButton}
        aria-label={i18n.t(secureTextEntry ? 'common.showPassword' : 'common.hidePassword')}
        onPress={this.onPasswordVisibility}
        style={own.toggle}
      >
        <Image source={secureTextEntry ? passwordOffIcon : passwordOnIcon} style={own.eye} />
      </Touchable>
    );
  }
}

/**
 * The class accepts `textStyles`, but the exported props don't list it, as the wrapper supplies
 * it.
 */
export const LegacyCorvantaPasswordInput =
  WithTextStyles<LegacyCorvantaPasswordInputProps>(PasswordField);

/**
 * A caller's `errorStyle` is applied after `fault`: with the one from `inputLabelStyles.input` the
 * border is 1 wide instead of 4. Label and input share the width left by the toggle 4 to 12, so
 * the label gets about a quarter.
 */
const own = StyleSheet.create({
  strip: { height: 40, flexDirection: 'row', alignItems: 'center' },
  fault: { borderColor: TEXT_COLOUR_WARNING, borderWidth: 4 },
  label: { paddingLeft: 20, flex: 4 },
  input: {
    flex: 12,
    // Makes the field's whole height touchable.
    alignSelf: 'stretch',
    // Otherwise a browser's field is at least some twenty characters wide.
    minWidth: 0,
    color: '#000',
    fontSize: 16,
    paddingHorizontal: 5,
  },
  toggle: { paddingLeft: 15, paddingVertical: 15 },
  eye: { width: 24, height: 24, marginRight: 10 },
});

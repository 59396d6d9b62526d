/*
 * Draws a labelled text field with an optional strength meter, an icon at its end and an error
 * line. Focus is tracked by `useFieldFocus` and combined with the error and disabled flags to
 * colour the box. Typed text is rated first, if a meter is wanted, and then handed to the caller,
 * who owns the value. The error goes both into the line below and into the field's spoken label.
 */
import { useState } from 'react';
import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import type { StyleProp, TextInput, TextInputProps, ViewStyle } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { isIOS } from '@/config/device';

import { styles } from './CorvantaTextInput.styles';
import { ErrorLine } from './ErrorLine';
import { inputBackgroundColour, inputBorderColour } from './fieldColours';
import { getPasswordStrength } from './passwordStrength';
import type { PasswordStrength } from './passwordStrength';
import { PlainInput } from './PlainInput';
import { getSpokenField } from './spokenField';
import { StrengthMeter } from './StrengthMeter';
import { useFieldFocus } from './useFieldFocus';

/** All other props are passed to the platform's field and override the defaults. */
export type CorvantaTextInputProps = Omit<TextInputProps, 'style'> & {
  /** Used in test ids. */
  name: string;
  label?: string;
  /**
   * Greys the box and, unless `editable` is passed, stops typing. The colour of the text follows
   * `editable`, not this flag.
   */
  isDisabled?: boolean;
  isError?: boolean;
  /** Shown only if `isError` is set. */
  errorLabel?: string;
  endIcon?: ReactNode;
  /** Shows the strength of the typed password next to the label. */
  passwordStrength?: boolean;
  removeMargin?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<TextInput>;
};

/**
 * The order of the props on `PlainInput` matters. The rest of the caller's props come after the
 * defaults and replace them, but the focus events and `changeText` come last, since they keep the
 * state here up to date. The caller's versions of those handlers are taken out by name and called
 * from inside them.
 */
export function CorvantaTextInput({
  name,
  label,
  onFocus,
  onBlur,
  onChangeText,
  isDisabled = false,
  editable = !isDisabled,
  isError = false,
  errorLabel,
  endIcon,
  passwordStrength = false,
  removeMargin = false,
  style,
  ...field
}: CorvantaTextInputProps) {
  const { isFocused, focusEvents } = useFieldFocus({ onFocus, onBlur });
  // Stays undefined until the first change, even if the field starts with a value; the meter then
  // shows its untried look.
  const [strength, setStrength] = useState<PasswordStrength>();
  const state = { isFocused, isError, isDisabled };

  const changeText = (text: string) => {
    if (passwordStrength) setStrength(getPasswordStrength(text));
    onChangeText?.(text);
  };

  return (
    <View style={[styles.wrapper, removeMargin && { marginBottom: 0 }, style]}>
      <View style={styles.flexContainer}>
        {label && (
          <CorvantaText testID={name} margin={spaceTokens.xs} style={styles.label}>
            {label}
          </CorvantaText>
        )}
        {passwordStrength && <StrengthMeter name={name} strength={strength} />}
      </View>
      <View
        style={[
          styles.wrapperInput,
          { borderColor: inputBorderColour(state), backgroundColor: inputBackgroundColour(state) },
        ]}
      >
        <PlainInput
          testID={`input-${name}`}
          {...getSpokenField({ label, isError, errorLabel })}
          editable={editable}
          keyboardType={isIOS ? 'ascii-capable' : 'default'}
          placeholderTextColor={Colours.Greyscale.SteelGrey}
          {...field}
          {...focusEvents}
          onChangeText={changeText}
          style={[
            styles.input,
            Boolean(endIcon) && styles.besideIcon,
            !editable && styles.disabledText,
          ]}
        />
        {endIcon && <View style={styles.endIcon}>{endIcon}</View>}
      </View>
      {isError && <ErrorLine name={name}>{errorLabel}</ErrorLine>}
    </View>
  );
}

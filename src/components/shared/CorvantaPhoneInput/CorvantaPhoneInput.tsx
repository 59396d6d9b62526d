/*
 * Draws a dial code picker and a number input as one bordered field, and reports both parts
 * together. Typed text goes through `readNumber`, which may also change the dial code, into two
 * states. An effect on these states calls `onChange`, so typing, pasting and choosing a country
 * all report in the same way. The states start from `value` and the market, and belong to the
 * field from then on.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextInput, TextInputProps } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { styles as textInput } from '@/components/shared/CorvantaTextInput/CorvantaTextInput.styles';
import { ErrorLine } from '@/components/shared/CorvantaTextInput/ErrorLine';
import {
  inputBackgroundColour,
  inputBorderColour,
} from '@/components/shared/CorvantaTextInput/fieldColours';
import { PlainInput } from '@/components/shared/CorvantaTextInput/PlainInput';
import { getSpokenField } from '@/components/shared/CorvantaTextInput/spokenField';
import { useFieldFocus } from '@/components/shared/CorvantaTextInput/useFieldFocus';
import { ClosedField } from '@/components/shared/Dropdown/ClosedField';
import { useIsTextLarge } from '@/components/shared/Pair';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/localisation';
import { ValuePicker } from '@/platform/valuePicker';

import { getStartingDialCode, PHONE_INPUT_CODES, readNumber, withoutDialCode } from './dialCodes';

export type PhoneNumber = { countryCode: string; number: string };

export type CorvantaPhoneInputProps = Omit<TextInputProps, 'onChange' | 'value' | 'style'> & {
  /** Used in test ids. */
  name: string;
  /**
   * Shown above the field and spoken with both of its parts.
   */
  label?: string;
  /** The initial value. Later changes have no effect. */
  value?: Partial<PhoneNumber>;
  /**
   * First called with the initial value, in which an unknown dial code has been replaced by the
   * market's. A form should send the stored number unless a later call differs.
   */
  onChange: (value: PhoneNumber) => void;
  /**
   * Turns off the picker and, unless `editable` is given, the input. `editable={false}` alone
   * locks just the number.
   */
  isDisabled?: boolean;
  /**
   * Colours the field and adds the line with `errorLabel` below it.
   */
  isError?: boolean;
  /** Shown only if `isError` is set. */
  errorLabel?: string;
  /**
   * Drawn after the number, whose style then changes to leave room for it.
   */
  endIcon?: ReactNode;
  /**
   * Reaches the number's input as a part of `field`.
   */
  ref?: Ref<TextInput>;
};

export function CorvantaPhoneInput({
  name,
  label,
  value,
  onChange,
  onFocus,
  onBlur,
  isDisabled = false,
  editable = !isDisabled,
  isError = false,
  errorLabel,
  endIcon,
  ...field
}: CorvantaPhoneInputProps) {
  // Matters at the first render only: a later change of market doesn't touch the chosen dial code.
  const market = useAppSelector(state => state.locale.locale);
  const [countryCode, setCountryCode] = useState(() =>
    getStartingDialCode(value?.countryCode, market),
  );
  // Kept as it was stored, leading zeros included, until the traveller types.
  const [number, setNumber] = useState(value?.number ?? '');
  // The caller's focus handlers go in here and not into `field`, because the input gets
  // `focusEvents` in their place.
  const { isFocused, focusEvents } = useFieldFocus({ onFocus, onBlur });
  const state = { isFocused, isError, isDisabled };

  const isTextLarge = useIsTextLarge();

  // "+44 7700 900123" sets the code to +44 and the number to "7700900123". Text without a known
  // dial code, such as "07700", leaves the chosen country alone. Both setters run in one event, so
  // React renders once and the effect reports one complete value.
  const changeNumber = (text: string) => {
    const typed = readNumber(text);
    if (typed.dialCode) setCountryCode(typed.dialCode);
    setNumber(typed.number);
  };

  // Always calls the latest `onChange` without being a dependency. As a dependency, an inline
  // callback would cause a report at each render of the parent, and a parent that stores the value
  // would render again without end.
  const report = useEffectEvent(onChange);
  // Runs after the first render and when either part changes. The leading 1 of an American number
  // is removed here and not from the state: the input keeps "16505550123", and the report fits
  // whichever country is chosen, even afterwards.
  useEffect(() => {
    // In braces, since React would use a returned promise as the effect's clean-up.
    report({ countryCode, number: withoutDialCode(number, countryCode) });
  }, [countryCode, number]);

  // With large text the picker moves above the number. The border between the two then has to move
  // from its right side to its bottom.
  return (
    <View style={textInput.wrapper}>
      {label && (
        <CorvantaText testID={name} margin={spaceTokens.xs}>
          {label}
        </CorvantaText>
      )}
      <View
        style={[
          textInput.wrapperInput,
          isTextLarge && styles.stacked,
          { borderColor: inputBorderColour(state), backgroundColor: inputBackgroundColour(state) },
        ]}
      >
        <ValuePicker
          testID="picker-select"
          accessibilityLabel={[label, i18n.t('countrySelectorScreen.title')]
            .filter(Boolean)
            .join(', ')}
          items={PHONE_INPUT_CODES}
          value={countryCode}
          onValueChange={setCountryCode}
          disabled={isDisabled}
        >
          {shown => (
            <ClosedField
              text={shown}
              isDisabled={isDisabled}
              style={[styles.dropdown, isTextLarge ? styles.above : styles.beside]}
            />
          )}
        </ValuePicker>
        <PlainInput
          testID={`input-${name}`}
          {...getSpokenField({ label, isError, errorLabel })}
          inputMode="numeric"
          keyboardType="number-pad"
          editable={editable}
          placeholderTextColor={Colours.Greyscale.SteelGrey}
          value={number}
          onChangeText={changeNumber}
          {...field}
          {...focusEvents}
          style={[
            textInput.input,
            Boolean(endIcon) && textInput.besideIcon,
            !editable && textInput.disabledText,
          ]}
        />
        {endIcon && <View style={textInput.endIcon}>{endIcon}</View>}
      </View>
      {isError && (
        <ErrorLine name={name} marginRight={spaceTokens.l}>
          {errorLabel}
        </ErrorLine>
      )}
    </View>
  );
}

/**
 * `beside` and `above` are alternatives: each draws the one line that separates the picker from
 * the number.
 */
const styles = StyleSheet.create({
  /** The number gets a line of its own. */
  stacked: { flexDirection: 'column', alignItems: 'stretch' },
  dropdown: { borderColor: Colours.Greyscale.CloudGrey },
  beside: { borderRightWidth: 1 },
  above: { borderBottomWidth: 1 },
});

/*
 * Draws a numeric field behind a fixed prefix and reports what is typed without that prefix. Typed
 * text goes through `withoutPrefix` to `onChangeText`, or to `onChange` if that is not given. The
 * text itself stays with the parent.
 */
import type { Ref } from 'react';
import { View } from 'react-native';
import type { TextInputProps } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { styles as textInput } from '@/components/shared/CorvantaTextInput/CorvantaTextInput.styles';
import { ErrorLine } from '@/components/shared/CorvantaTextInput/ErrorLine';
import { getSpokenField } from '@/components/shared/CorvantaTextInput/spokenField';
import { useFieldFocus } from '@/components/shared/CorvantaTextInput/useFieldFocus';
import { useIsTextLarge } from '@/components/shared/Pair';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { TextInput } from '@/platform/text';

import { styles } from './CorvantaClubNumberInput.styles';

/** The digits that all membership numbers start with. */
export const MEMBERSHIP_PREFIX = '308381100';

/** A whole number, as it is copied from the card, has 17 digits. */
const withoutPrefix = (typed: string) =>
  new RegExp(`^${MEMBERSHIP_PREFIX}(\\d{8})$`).exec(typed.replace(/\s/g, ''))?.[1] ?? typed;

/**
 * The native `onChange` passes an event. It is left out so that the name can stand for a handler
 * of plain text.
 */
export type CorvantaClubNumberInputProps = Omit<TextInputProps, 'onChange' | 'style'> & {
  /** Used in test ids. */
  name: string;
  label?: string;
  hint?: string;
  /**
   * Only sets the default of `editable`, so an `editable` given by the caller wins.
   */
  isDisabled?: boolean;
  isError?: boolean;
  /** Shown only if `isError` is set. */
  errorLabel?: string;
  /** Needed if the field isn't focused when it is refused. */
  errorRole?: 'alert';
  /** Called with the typed digits, without the prefix. So is `onChangeText`. */
  onChange?: (typed: string) => void;
  ref?: Ref<TextInput>;
};

/**
 * The prefix is cut only from a whole number: '308381100 12345678' is reported as '12345678'.
 * '3083811001234' has just 4 digits after the prefix and is reported unchanged.
 */
export function CorvantaClubNumberInput({
  name,
  label,
  hint,
  onFocus,
  onBlur,
  isDisabled = false,
  editable = !isDisabled,
  isError = false,
  errorLabel,
  errorRole,
  onChange,
  onChangeText = onChange,
  ...field
}: CorvantaClubNumberInputProps) {
  // Large text puts the prefix above the input, and the dividing line moves from its right edge to
  // its bottom.
  const isTextLarge = useIsTextLarge();
  // The caller's handlers go through the hook, since they would replace the ones that track focus
  // if set on the input directly.
  const { isFocused, focusEvents } = useFieldFocus({ onFocus, onBlur });
  const border = { borderColor: isFocused ? Colours.Core.CoreBlue : Colours.Greyscale.CloudGrey };

  // The caller's other props follow the defaults and may replace them, such as the keyboard type.
  return (
    <View style={styles.wrapper}>
      {label && <CorvantaText margin={spaceTokens.xs}>{label}</CorvantaText>}
      <View style={[styles.wrapperInput, border, isTextLarge && styles.stacked]}>
        <View
          testID="inline-prefix"
          style={[styles.inlinePrefixContainer, border, isTextLarge ? styles.above : styles.beside]}
        >
          <CorvantaText style={styles.inlinePrefix}>{MEMBERSHIP_PREFIX}</CorvantaText>
        </View>
        <TextInput
          testID={`input-${name}`}
          {...getSpokenField({ label, isError, errorLabel })}
          inputMode="numeric"
          keyboardType="number-pad"
          editable={editable}
          onChangeText={typed => onChangeText?.(withoutPrefix(typed))}
          placeholderTextColor={Colours.Greyscale.SteelGrey}
          {...field}
          {...focusEvents}
          style={[styles.input, !editable && textInput.disabledText]}
        />
      </View>
      {hint && <CorvantaText style={styles.hint}>{hint}</CorvantaText>}
      {isError && (
        <ErrorLine name={name} marginRight={spaceTokens.l} role={errorRole}>
          {errorLabel}
        </ErrorLine>
      )}
    </View>
  );
}

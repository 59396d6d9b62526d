/*
 * Takes a date in three fields for day, month and year, and reports the three texts together. Each
 * part has its own state, and an effect passes all of them to `onChange` on mount and after a
 * change. The return key leads from day to month to year, and in the year it does what the caller
 * wants. Whether the date exists isn't checked here: the parent gets the texts as they are and
 * sets `isError`.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextInput, TextInputProps } from 'react-native';

import { CorvantaText } from '@/components/shared/CorvantaText';
import { CorvantaTextInput } from '@/components/shared/CorvantaTextInput';
import { ErrorLine } from '@/components/shared/CorvantaTextInput/ErrorLine';
import { getSpokenLabel } from '@/components/shared/CorvantaTextInput/spokenField';
import { Colours, spaceTokens } from '@/components/shared/tokens';
import { i18n } from '@/localisation';
import { useFontScale } from '@/platform/text';

/** As typed: complete with two digits, two digits and four. */
export type DateParts = { day: string; month: string; year: string };

/**
 * The focus handlers serve all three fields, so moving from day to month calls `onBlur` and
 * `onFocus` too. The return key settings go only to the year, as the last field.
 */
export type CorvantaDOBInputProps = Pick<
  TextInputProps,
  'onBlur' | 'onFocus' | 'returnKeyType' | 'onSubmitEditing' | 'submitBehavior'
> & {
  /** Used in test ids. */
  name: string;
  label?: string;
  hint?: string;
  /** The initial value. Later changes have no effect. */
  value?: DateParts;
  /** First called with the initial value. */
  onChange: (value: DateParts) => void;
  isDisabled?: boolean;
  isError?: boolean;
  /** Shown only if `isError` is set. */
  errorLabel?: string;
  /** For dates other than a birthday, which the phone would otherwise offer to fill in. */
  autoComplete?: 'off';
  /** The field of the day. */
  ref?: Ref<TextInput>;
};

export function CorvantaDOBInput({
  name,
  label,
  hint,
  value,
  onChange,
  onBlur,
  onFocus,
  returnKeyType,
  onSubmitEditing,
  submitBehavior,
  isDisabled = false,
  isError = false,
  errorLabel,
  autoComplete,
  ref,
}: CorvantaDOBInputProps) {
  // Without a value the parts start as empty strings, and these are reported on mount.
  const [day, setDay] = useState(value?.day ?? '');
  const [month, setMonth] = useState(value?.month ?? '');
  const [year, setYear] = useState(value?.year ?? '');
  // Month and year need refs as targets of the return key. The day gets the caller's ref, so
  // focusing from outside starts at the first part.
  const monthField = useRef<TextInput>(null);
  const yearField = useRef<TextInput>(null);

  const fontScale = useFontScale();
  // Takes the larger of a fixed width and one that grows with the font. Two digits give 64 at
  // scale 1, where the second term is only 56, and 76 at scale 2. Four digits give 80 and 116.
  const getWidth = (digits: number) => Math.max(48 + 8 * digits, 36 + 10 * digits * fontScale);

  // The effect event calls the latest `onChange` without being a dependency. A parent that passes
  // a new function on each render would otherwise get a report each time, and storing it could
  // start an endless loop.
  const report = useEffectEvent(onChange);
  useEffect(() => {
    // In braces, since React would use a returned promise as the effect's clean-up.
    report({ day, month, year });
  }, [day, month, year]);

  // Props that the three fields share. The spoken name joins label and caption, as in 'Date of
  // birth, ' and then the part, since the caption alone wouldn't say which date is meant. Without
  // a label the caption stands alone.
  const getFieldProps = (part: keyof DateParts) => {
    const caption = i18n.t(`personalInformation.${part}`);
    return {
      name: part,
      testID: `input-${part}-${name}`,
      'aria-label': getSpokenLabel({
        label: [label, caption].filter(Boolean).join(', '),
        isError,
        errorLabel,
      }),
      placeholder: i18n.t(`personalInformation.${part}Placeholder`),
      inputMode: 'numeric',
      // React Native knows the browser's names too, but not its types.
      autoComplete: autoComplete ?? (`bday-${part}` as TextInputProps['autoComplete']),
      isDisabled,
      isError,
      removeMargin: true,
      onFocus,
    } as const;
  };

  return (
    <View style={styles.wrapper}>
      {label && (
        <CorvantaText testID={name} variant="FunctionalHeadingXS" margin={spaceTokens.xs}>
          {label}
        </CorvantaText>
      )}
      {hint && (
        <CorvantaText
          testID={`hint-${name}`}
          variant="BodyM"
          colour={Colours.Greyscale.SteelGrey}
          margin={spaceTokens.xs}
        >
          {hint}
        </CorvantaText>
      )}
      <View style={styles.row}>
        <View style={styles.column}>
          <Caption name={name} part="day" />
          <CorvantaTextInput
            {...getFieldProps('day')}
            ref={ref}
            value={day}
            onChangeText={setDay}
            onBlur={event => {
              // The caller's handler runs before the padding, so the parent still has the day as
              // typed. The padded one follows through `onChange`.
              onBlur?.(event);
              // Pads '5' to '05'. An empty field, '0' and '12' stay as they are, and then nothing
              // new is reported.
              setDay(handleSingleDigit(day));
            }}
            maxLength={2}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => monthField.current?.focus()}
            style={{ width: getWidth(2) }}
          />
        </View>
        <View style={styles.column}>
          <Caption name={name} part="month" />
          <CorvantaTextInput
            {...getFieldProps('month')}
            ref={monthField}
            value={month}
            onChangeText={setMonth}
            onBlur={event => {
              onBlur?.(event);
              // Waits for the blur as with the day: padding '1' while typing would fill both
              // places and leave no room for '12'.
              setMonth(handleSingleDigit(month));
            }}
            maxLength={2}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => yearField.current?.focus()}
            style={{ width: getWidth(2) }}
          />
        </View>
        <View style={styles.column}>
          <Caption name={name} part="year" />
          <CorvantaTextInput
            {...getFieldProps('year')}
            ref={yearField}
            value={year}
            onChangeText={setYear}
            onBlur={onBlur}
            maxLength={4}
            returnKeyType={returnKeyType}
            submitBehavior={submitBehavior}
            onSubmitEditing={onSubmitEditing}
            style={{ width: getWidth(4) }}
          />
        </View>
      </View>
      {isError && <ErrorLine name={name}>{errorLabel}</ErrorLine>}
    </View>
  );
}

/**
 * Uses the same translation as the spoken name, so that what is seen and what is heard agree.
 */
const Caption = ({ name, part }: { name: string; part: keyof DateParts }) => (
  <CorvantaText testID={name} variant="BodyL" margin={spaceTokens.xs}>
    {i18n.t(`personalInformation.${part}`)}
  </CorvantaText>
);

/** A lone 0 may still become 01 to 09. */
export const handleSingleDigit = (text: string) => (/^[1-9]$/.test(text) ? `0${text}` : text);

/**
 * Fields that no longer fit side by side, as with a large font, wrap to the next line, and
 * `rowGap` keeps the lines apart.
 */
const styles = StyleSheet.create({
  wrapper: { marginBottom: spaceTokens.m },
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spaceTokens.s },
  column: { marginRight: spaceTokens.m },
});

/*
 * Lays out an input in one row: an optional label, the platform's field and an optional icon
 * placed over it. It holds no state, so the value, the ref and the handlers come from the
 * component around it. Two helpers turn the label, the error and the value into props for the
 * field, and whatever the strip does not use itself is passed on to the field as well.
 */
import type { Ref } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { ImageSourcePropType, ImageStyle, TextInputProps, TextStyle } from 'react-native';

import { fill } from '@/components/legacy/fill';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import type { FontType, TextStyles } from '@/components/legacy/LegacyCorvantaText';
import { TEXT_COLOUR_WARNING } from '@/components/legacy/theme';
import { getSpokenField } from '@/components/shared/CorvantaTextInput/spokenField';
import { Colours } from '@/components/shared/tokens';
import { TextInput } from '@/platform/text';

import type { OwnedFieldProps } from './OwnedField';
import { getShownText } from './shownText';
import type { FieldStyles } from './styles';

/** All other props are passed to the platform's field and override the defaults. */
export type FieldStripProps = OwnedFieldProps &
  Omit<TextInputProps, 'style'> & {
    /** The key of a font family. */
    fontType?: FontType;
    /**
     * Font families by font type. Without an entry for `fontType` the strip sets no family.
     */
    textStyles?: TextStyles;
    styles?: FieldStyles;
    /**
     * Also used as the spoken label when there is no `accessibilityLabel`.
     */
    label?: string;
    isError?: boolean;
    /** Shows `errorMessage` instead of the value. */
    showErrorMessage?: boolean;
    errorMessage?: string;
    icon?: ImageSourcePropType;
  };

/**
 * Set by the component that wraps the strip. `besideIcon` applies only when there is an icon; the
 * date field uses it to start its text at 45, clear of the icon placed at 10.
 */
type OwnProps = {
  field: Ref<TextInput>;
  iconStyle: ImageStyle;
  besideIcon?: TextStyle;
  testIDs?: { label: string; icon: string };
};

/** A row with label, field and icon, framed if there is an error. */
export function FieldStrip({
  field,
  iconStyle,
  besideIcon,
  testIDs,
  fontType = 'regular',
  textStyles = {},
  styles = {},
  label,
  value,
  maxLength,
  isError = false,
  showErrorMessage,
  errorMessage,
  icon,
  accessibilityLabel,
  ...input
}: FieldStripProps & OwnProps) {
  // Order matters in the field: `input` follows the helpers' props and may override them, while
  // `ref` and `style` are set separately. `value` and `maxLength` are taken out of `input`
  // beforehand, otherwise they would undo what `getShownText` returns, such as an error message in
  // place of the value.
  return (
    <View
      style={[own.strip, styles.containerStyle, isError && [own.errorFrame, styles.errorStyle]]}
    >
      {Boolean(label) && (
        <LegacyCorvantaText testID={testIDs?.label} style={[own.label, styles.labelStyle]}>
          {label}
        </LegacyCorvantaText>
      )}
      <TextInput
        ref={field}
        placeholderTextColor={Colours.Greyscale.SteelGrey}
        {...getSpokenField({ label: accessibilityLabel || label, isError })}
        {...getShownText({ value, maxLength, errorMessage, showErrorMessage })}
        {...input}
        style={[
          { fontFamily: textStyles[fontType] },
          own.input,
          Boolean(icon) && besideIcon,
          styles.inputStyle,
        ]}
      />
      {icon && <Image testID={testIDs?.icon} source={icon} style={[own.icon, iconStyle]} />}
    </View>
  );
}

/**
 * Label and field share the width 2 to 7, or the field takes it all without a label. The icon is
 * positioned absolutely and takes no room, hence the extra padding beside it. The error frame
 * counts towards the strip's height, so of the default 40 it leaves 32 for the field.
 */
const own = StyleSheet.create({
  strip: { ...fill, height: 40, flexDirection: 'row', alignItems: 'center' },
  errorFrame: { borderColor: TEXT_COLOUR_WARNING, borderWidth: 4 },
  label: { paddingLeft: 20, flex: 2 },
  input: {
    color: '#000',
    fontSize: 16,
    flex: 7,
    // Makes the field's whole height touchable.
    alignSelf: 'stretch',
    // Otherwise a browser's field is at least some twenty characters wide.
    minWidth: 0,
    paddingLeft: 5,
    paddingRight: 5,
  },
  icon: { position: 'absolute' },
});

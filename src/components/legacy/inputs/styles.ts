/*
 * Holds the styles that the form components share, built in layers. `defaultInputStyles` is the
 * base, `inputLabelStyles.input` copies it with another border colour and no bottom margin, and
 * the picker styles start from that copy, so a change to the base frame reaches the pickers too.
 * The objects are built once, when the module loads, including the height chosen for the device.
 */
import type { TextStyle, ViewStyle } from 'react-native';

import * as theme from '@/components/legacy/theme';
import { isSmallDevice } from '@/components/shared/device';

/** Shared by fields, labels, pickers and forms. */
export type FieldStyles = {
  containerStyle?: ViewStyle;
  labelStyle?: TextStyle;
  inputStyle?: TextStyle;
  /**
   * Laid over the container's style while the field is in error, so it needs only what differs.
   */
  errorStyle?: ViewStyle;
};

/**
 * `satisfies` checks the shape but keeps the exact keys, so the spreads below can rely on
 * `containerStyle` being there.
 */
export const defaultInputStyles = {
  labelStyle: { fontSize: 16, color: theme.TEXT_COLOUR_SECONDARY },
  inputStyle: {
    backgroundColor: '#FFFFFF',
    fontSize: 16,
    borderRadius: 4,
    color: theme.TEXT_COLOUR_PRIMARY,
  },
  containerStyle: {
    backgroundColor: '#FFFFFF',
    borderColor: theme.COLOUR_PRIMARY,
    borderWidth: 1,
    borderRadius: 4,
    marginBottom: 8,
    height: isSmallDevice() ? 46 : 52,
  },
} satisfies FieldStyles;

/**
 * Inside `input` the container is spread again, because replacing it would lose the background,
 * radius and height. Its margin drops from 8 to 0, and the wrapper's 24 then sets the distance to
 * the next field.
 */
export const inputLabelStyles = {
  container: { flexDirection: 'column', marginBottom: 20 },
  wrapper: { marginBottom: 24 },
  label: { color: theme.TEXT_COLOUR_PRIMARY, fontSize: 16, paddingBottom: 8 },
  input: {
    ...defaultInputStyles,
    containerStyle: {
      ...defaultInputStyles.containerStyle,
      borderColor: theme.BORDER_COLOUR_PRIMARY_DARK,
      marginBottom: 0,
    },
    errorStyle: { borderColor: theme.TEXT_COLOUR_ERROR, borderWidth: 1 },
  },
  error: { marginTop: 8, fontSize: 14, lineHeight: 16, color: theme.TEXT_COLOUR_ERROR },
  infoBox: { marginTop: 16 },
  spinner: { color: 'rgba(255, 255, 255, 0.75)' },
} as const;

/** The panel that opens below an iPhone's picker. */
export const iosPickerStyles = {
  backgroundColor: '#FFFFFF',
  borderWidth: 1,
  borderColor: theme.BORDER_COLOUR_PRIMARY_DARK,
  borderTopWidth: 0,
  borderBottomLeftRadius: 4,
  borderBottomRightRadius: 4,
  marginTop: -2,
} satisfies ViewStyle;

/**
 * `as const` keeps `center` a literal; widened to a string it wouldn't fit a style type.
 */
const centredContainer = {
  ...inputLabelStyles.input.containerStyle,
  justifyContent: 'center',
} as const;

/**
 * An active picker on iOS drops its bottom border. The panel styled by `iosPickerStyles` has no
 * top border and moves up by 2, so the two join into one frame.
 */
export const defaultPickerStyles = {
  stylesIOS: {
    ...inputLabelStyles.input,
    containerStyle: centredContainer,
    pickerStyle: { ...iosPickerStyles },
    pickerActive: { containerStyle: { borderBottomWidth: 0 } },
  },
  stylesAndroid: { containerStyle: centredContainer },
} as const;

export const checkboxStyles = {
  checkboxLabel: { color: theme.TEXT_COLOUR_PRIMARY, fontSize: 14 },
  iconStyle: { width: 24, height: 24 },
} as const;

export const copyStyles = {
  color: theme.TEXT_COLOUR_PRIMARY,
  fontSize: 14,
  width: 300,
  textAlign: 'center',
} as const;

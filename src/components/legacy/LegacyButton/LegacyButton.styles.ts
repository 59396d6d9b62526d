/*
 * Holds the looks that a button is put together from: a base, tables for size, type and icon side,
 * and single looks for states such as disabled or loading. A look keeps the button's style apart
 * from the text's, so the component can collect one part at a time from the layers it chooses.
 */
import { StyleSheet } from 'react-native';
import type { TextStyle, ViewStyle } from 'react-native';

import * as theme from '@/components/legacy/theme';
import { deviceWidth, isSmallDevice } from '@/components/shared/device';
import { Colours } from '@/components/shared/tokens';

import type { ButtonSize, ButtonType, IconPosition } from './constants';

/** The styles that each option adds. Later options override earlier ones. */
export type Look = { buttonStyle?: ViewStyle; textStyle?: TextStyle };

/**
 * Read once when the module loads, so the paddings and widths below don't change afterwards.
 */
const isSmall = isSmallDevice();

export const base: Look = {
  buttonStyle: { borderRadius: 4 },
  textStyle: { textAlign: 'center', alignSelf: 'center', fontFamily: theme.FONT_PRIMARY_MEDIUM },
};

/**
 * A large button takes the device width less its margins: 750 gives 720, or 734 on a small device.
 * The other sizes set no width. The small size's radius of 2 replaces the 4 of the base, because
 * sizes are layered after it.
 */
export const sizes: Record<ButtonSize, Look & { spinner: ViewStyle }> = {
  large: {
    buttonStyle: {
      paddingVertical: isSmall ? 12 : 16,
      paddingHorizontal: 10,
      width: deviceWidth - (isSmall ? 16 : 30),
      // Pages with wider margins leave less room.
      maxWidth: '100%',
    },
    textStyle: { fontSize: 18, lineHeight: 20, width: '100%' },
    spinner: { maxHeight: 20 },
  },
  medium: {
    buttonStyle: { paddingVertical: isSmall ? 10 : 12, paddingHorizontal: 10 },
    textStyle: { fontSize: 18, lineHeight: 20, width: '100%' },
    spinner: { maxHeight: 20 },
  },
  small: {
    buttonStyle: {
      borderRadius: 2,
      paddingVertical: 6,
      paddingHorizontal: 10,
      alignSelf: 'center',
    },
    textStyle: { fontSize: 14, lineHeight: 16 },
    spinner: { height: 16 },
  },
};

const filled = (backgroundColor: string, color: string): Look => ({
  buttonStyle: { backgroundColor },
  textStyle: { color },
});

/**
 * One colour serves the border and the label, and also the spinner, which takes its colour from
 * the label's.
 */
const ghost = (colour: string): Look => ({
  buttonStyle: { backgroundColor: 'transparent', borderWidth: 1, borderColor: colour },
  textStyle: { color: colour },
});

const { Core, Greyscale } = Colours;

/**
 * The record type makes a missing button type a compile error. The component reads the text colour
 * from here for the spinner too, so an entry needs one.
 */
export const types: Record<ButtonType, Look> = {
  primary: filled(theme.COLOUR_SECONDARY, theme.TEXT_COLOUR_PRIMARY),
  secondary: filled(theme.COLOUR_PRIMARY, '#FFFFFF'),
  secondaryDark: filled(theme.BUTTON_COLOUR_SECONDARY_DARK, '#FFFFFF'),
  primaryDarkVireo: filled(Core.CoreBlue, Greyscale.White),
  secondaryDarkVireo: filled(Core.SecondaryYellow, Greyscale.Black),
  tertiary: filled(theme.COLOUR_PRIMARY_LIGHT, theme.TEXT_COLOUR_PRIMARY),
  whiteGhost: ghost('#FFFFFF'),
  darkTealishGhost: ghost(theme.BUTTON_COLOUR_SECONDARY_DARK),
  cvBlueGhost: ghost(theme.COLOUR_TERTIARY),
};

/**
 * Used in place of the type's look, not on top of it, so a disabled ghost button has no border.
 */
export const disabledLook = filled(theme.BUTTON_COLOUR_DISABLED, theme.TEXT_COLOUR_SECONDARY);

/** The invisible label keeps the button's size while the spinner shows. */
export const loadingLook: Look = { textStyle: { opacity: 0 } };

/**
 * Keeps the label clear of an icon that lies over the button's edge. The padding is the same on
 * both sides, so the label stays centred.
 */
export const besideIconLook: Look = { textStyle: { paddingHorizontal: 30 } };

export const fillLook: Look = {
  buttonStyle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
};

/**
 * The offset anchors an icon that is positioned at the edge, and merely shifts by 5 one that stays
 * in the row.
 */
export const iconPlaces: Record<IconPosition, ViewStyle> = {
  left: { left: 5, marginRight: 10, paddingLeft: 5 },
  right: { right: 5, marginLeft: 10, paddingRight: 5 },
};

/**
 * The icon styles for small buttons and for the edge are applied after the side's own, so the zero
 * paddings win. The spinner layer is absolute and takes no room in the layout.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignSelf: 'stretch' },
  label: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { alignItems: 'center', justifyContent: 'center' },
  iconOfSmallButton: { paddingLeft: 0, paddingRight: 0 },
  iconAtEdge: { position: 'absolute', height: '100%' },
  spinnerLayer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  spinner: { paddingVertical: 0 },
});

/*
 * Holds the three looks a dropdown can take, each pairing a box with the colour of its
 * placeholder, and the spacing around the field. The looks share one border width and radius, so a
 * change of state doesn't shift the layout.
 */
import { StyleSheet } from 'react-native';
import type { ViewStyle } from 'react-native';

import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';

const { Charcoal, CloudGrey, SilverGrey, SteelGrey } = Colours.Greyscale;
const { ErrorRed, ErrorRedLight } = Colours.Messaging;

type FieldLook = { placeholderColour: string; input: ViewStyle };

const box: ViewStyle = { borderWidth: 1, borderRadius: borderRadiusToken };

/**
 * Sets no background, so the field shows whatever lies behind it.
 */
export const dropdownDefaultStyles: FieldLook = {
  placeholderColour: Charcoal,
  input: { ...box, borderColor: CloudGrey },
};

export const dropdownErrorStyles: FieldLook = {
  placeholderColour: Charcoal,
  input: { ...box, borderColor: ErrorRed, backgroundColor: ErrorRedLight },
};

/**
 * The border is the same as in the default look; the ground and the paler placeholder mark the
 * field as disabled.
 */
export const dropdownDisabledStyles: FieldLook = {
  placeholderColour: SteelGrey,
  input: { ...box, borderColor: CloudGrey, backgroundColor: SilverGrey },
};

export const styles = StyleSheet.create({
  wrapper: { marginBottom: spaceTokens.m },
  label: { marginBottom: spaceTokens.xs },
  line: { marginTop: spaceTokens.s },
});

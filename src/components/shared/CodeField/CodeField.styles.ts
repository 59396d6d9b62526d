/*
 * Styles for the cells of the code field and the space around them. A cell's normal, wrong and
 * focused looks are meant to be layered in that order.
 */
import { StyleSheet } from 'react-native';
import type { TextStyle } from 'react-native';

import { functionalHeading, headingL } from '@/components/shared/CorvantaText/typography';
import { borderRadiusToken, Colours, spaceTokens } from '@/components/shared/tokens';

/**
 * The padding shrinks by the width of the border, so that digits don't move when a cell is focused.
 */
const border = (borderWidth: number, borderColor: string): TextStyle => ({
  borderWidth,
  borderColor,
  paddingVertical: spaceTokens.m - borderWidth,
});

/**
 * `border` replaces width, colour and padding together, so border plus padding stays at
 * `spaceTokens.m` for widths 1 and 2. The transparent background of `focusedCell` is there to
 * cover the red of `wrongCell`.
 */
export const styles = StyleSheet.create({
  wrapper: { marginBottom: spaceTokens.m },
  cell: {
    ...functionalHeading,
    ...headingL,
    ...border(1, Colours.Greyscale.CloudGrey),
    flex: 1,
    height: 64,
    minWidth: spaceTokens.l,
    marginBottom: 0,
    borderRadius: borderRadiusToken,
    color: Colours.Core.CoreNavy,
    textAlign: 'center',
  },
  nextCell: { marginLeft: spaceTokens.m },
  wrongCell: {
    ...border(1, Colours.Messaging.ErrorRed),
    backgroundColor: Colours.Messaging.ErrorRedLight,
  },
  focusedCell: { ...border(2, Colours.Core.CoreBlue), backgroundColor: 'transparent' },
});

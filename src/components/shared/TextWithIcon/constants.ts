/*
 * Names the colours a text with an icon can take. The type comes from the table's keys, so a new
 * entry extends both.
 */
import { Colours } from '@/components/shared/tokens';

export const COLOUR_VARIANTS = {
  black: Colours.Greyscale.Black,
  blue: Colours.Shades.BlueShade20,
  white: Colours.Greyscale.White,
  cream: Colours.Core.CoreCream,
  grey: Colours.Greyscale.SteelGrey,
  red: Colours.Messaging.ErrorRed,
  green: Colours.Messaging.SuccessGreen,
  navy: Colours.Core.CoreNavy,
} as const;

export type ColourVariant = keyof typeof COLOUR_VARIANTS;

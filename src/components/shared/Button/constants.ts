/*
 * Names the variants and sizes of the button and holds its colours in two tables, one for the
 * content and one for the box. Both are read with the same look and state. Since they are records
 * over all looks, a new variant doesn't compile until it has colours in both.
 */
import { Colours, opacity } from '@/components/shared/tokens';

export const ButtonTypes = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  TERTIARY_BLUE: 'tertiaryBlue',
  TERTIARY_NAVY: 'tertiaryNavy',
  TERTIARY_WHITE: 'tertiaryWhite',
  TERTIARY_CREAM: 'tertiaryCream',
} as const;

/**
 * The union of the values above, so that callers can also write 'secondary' as a plain string.
 */
export type ButtonType = (typeof ButtonTypes)[keyof typeof ButtonTypes];

export const ButtonSize = { SMALL: 'sm', LARGE: 'lg' } as const;

export type ButtonSizeName = (typeof ButtonSize)[keyof typeof ButtonSize];

/** A disabled button looks the same in all variants. */
export type ButtonLook = ButtonType | 'disabled';

type ByState<Value> = { default: Value; pressed: Value };

/**
 * For colours that a press doesn't change.
 */
const same = <Value>(value: Value): ByState<Value> => ({ default: value, pressed: value });

const { Core, Greyscale, Shades } = Colours;

/** The colour of label, icons and spinner. */
export const ButtonColourTypes: Record<ButtonLook, ByState<string>> = {
  primary: same(Greyscale.Black),
  secondary: same(Greyscale.White),
  tertiaryBlue: { default: Shades.BlueShade20, pressed: Greyscale.White },
  tertiaryNavy: same(Core.CoreNavy),
  tertiaryWhite: same(Greyscale.White),
  tertiaryCream: same(Core.CoreCream),
  disabled: same(Greyscale.SteelGrey),
};

type Box = { backgroundColor: string; borderColor: string };

/**
 * The border takes the colour of the box instead of being left out. All looks thus have the same
 * border width, and a press that fills an outlined button doesn't change its size.
 */
const filled = (colour: string): Box => ({ backgroundColor: colour, borderColor: colour });
const outlined = (borderColor: string): Box => ({ backgroundColor: 'transparent', borderColor });
const tinted = (colour: string): Box => ({
  backgroundColor: opacity(colour, 40),
  borderColor: colour,
});

export const boxColours: Record<ButtonLook, ByState<Box>> = {
  primary: { default: filled(Core.SecondaryYellow), pressed: filled(Shades.YellowShade40) },
  secondary: { default: filled(Core.CoreBlue), pressed: filled(Shades.BlueShade60) },
  tertiaryBlue: { default: outlined(Core.CoreBlue), pressed: filled(Shades.BlueShade60) },
  tertiaryNavy: { default: outlined(Core.CoreNavy), pressed: tinted(Shades.BlueShade20) },
  tertiaryWhite: { default: outlined(Greyscale.White), pressed: tinted(Greyscale.White) },
  tertiaryCream: { default: outlined(Core.CoreCream), pressed: tinted(Core.CoreCream) },
  disabled: same(filled(Greyscale.CloudGrey)),
};

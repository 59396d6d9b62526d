/**
 * Names the button's types, sizes and icon sides, and derives a union type from the values of
 * each.
 */
export const BUTTON_TYPES = {
  PRIMARY: 'primary',
  SECONDARY: 'secondary',
  SECONDARY_DARK: 'secondaryDark',
  PRIMARY_DARK_VIREO: 'primaryDarkVireo',
  SECONDARY_DARK_VIREO: 'secondaryDarkVireo',
  TERTIARY: 'tertiary',
  WHITE_GHOST: 'whiteGhost',
  DARK_TEALISH_GHOST: 'darkTealishGhost',
  CV_BLUE_GHOST: 'cvBlueGhost',
} as const;

/**
 * The union is of the values, such as 'primary', not the keys. A new entry widens it at once, and
 * records keyed by it then need an entry too.
 */
export type ButtonType = (typeof BUTTON_TYPES)[keyof typeof BUTTON_TYPES];

export const BUTTON_SIZES = { LARGE: 'large', MEDIUM: 'medium', SMALL: 'small' } as const;

export type ButtonSize = (typeof BUTTON_SIZES)[keyof typeof BUTTON_SIZES];

export const ICON_POSITIONS = { LEFT: 'left', RIGHT: 'right' } as const;

export type IconPosition = (typeof ICON_POSITIONS)[keyof typeof ICON_POSITIONS];

/** The spacing scale, in points. */
export const spaceTokens = {
  none: 0,
  xxs: 4,
  xs: 8,
  s: 12,
  m: 16,
  l: 24,
  xl: 32,
  xxl: 48,
  xxxl: 64,
} as const;

export type SpaceToken = keyof typeof spaceTokens;

/** The same scale for styles written as text. */
export const spacing = {
  none: 0,
  xxs: '4px',
  xs: '8px',
  s: '12px',
  m: '16px',
  l: '24px',
  xl: '32px',
  xxl: '48px',
  xxxl: '64px',
} as const satisfies Record<SpaceToken, string | 0>;

export const borderRadiusToken = 4;
export const borderRadius = `${borderRadiusToken}px` as const;
export const borderRadiusLarge = '8px';
export const borderWidth = '1px';
export const dividerHeight = '1px';

/** The size of a row with a label and a switch. */
export const switchStyle = { width: '268px', height: '24px' } as const;

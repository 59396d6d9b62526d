/*
 * Builds the table of text looks, in which each entry joins a font to a size, a line height and,
 * for headings, a space below. `functional` and `brand` look up a row of the shared heading sizes,
 * while `regular`, `bold` and `link` come from one builder for body text. The keys of the finished
 * table are also the type of valid variant names, so a new entry extends both the type and the
 * check at run time.
 */
import { StyleSheet } from 'react-native';
import type { TextStyle } from 'react-native';

import { FontFiles } from '@/assets/fonts/families';
import type { FontFamily } from '@/assets/fonts/families';
import { spaceTokens } from '@/components/shared/tokens';

/**
 * Both heading fonts read these rows, so a change here moves both. Body variants have no
 * `marginBottom` and get a space below only if the caller sets one.
 */
const headingSizes = {
  XS: { fontSize: 18, lineHeight: 24, marginBottom: spaceTokens.xs },
  S: { fontSize: 20, lineHeight: 24, marginBottom: spaceTokens.m },
  M: { fontSize: 24, lineHeight: 32, marginBottom: spaceTokens.m },
  L: { fontSize: 28, lineHeight: 32, marginBottom: spaceTokens.m },
  XL: { fontSize: 32, lineHeight: 40, marginBottom: spaceTokens.m },
} as const;

/** The font and the size of a large heading, for components that combine them with other styles. */
export const functionalHeading = { fontFamily: FontFiles.ABCSocialBold } as const;
export const headingL = headingSizes.L;

/**
 * Takes the font first and the sizes later: `link(16, 24)` gives the regular font at size 16 with
 * lines of 24 and an underline. The decoration is spread last, so a size in it would win over the
 * arguments.
 */
const body =
  (fontFamily: FontFamily, decoration?: TextStyle) =>
  (fontSize: number, lineHeight: number): TextStyle => ({
    fontFamily,
    fontSize,
    lineHeight,
    ...decoration,
  });

const regular = body(FontFiles.ABCSocialRegular);
const bold = body(FontFiles.ABCSocialBold);
const link = body(FontFiles.ABCSocialRegular, { textDecorationLine: 'underline' });

const functional = (size: keyof typeof headingSizes): TextStyle => ({
  ...functionalHeading,
  ...headingSizes[size],
});
const brand = (size: keyof typeof headingSizes): TextStyle => ({
  fontFamily: FontFiles.LaPontaiseSemiBold,
  ...headingSizes[size],
});

/**
 * "Collapsed" and "Short" variants have a smaller line height at the same font size. As a style sheet,
 * so that browsers apply a class instead of setting each value on every text.
 */
export const TEXT_VARIANTS = StyleSheet.create({
  FunctionalHeadingXS: functional('XS'),
  FunctionalHeadingS: functional('S'),
  FunctionalHeadingM: functional('M'),
  FunctionalHeadingL: functional('L'),
  FunctionalHeadingXL: functional('XL'),
  BrandSemiHeadingXS: brand('XS'),
  BrandSemiHeadingS: brand('S'),
  BrandSemiHeadingM: brand('M'),
  BrandSemiHeadingL: brand('L'),
  BrandSemiHeadingXL: brand('XL'),
  BrandBlackHeadingXS: brand('XS'),
  BrandBlackHeadingS: brand('S'),
  BrandBlackHeadingM: brand('M'),
  BrandBlackHeadingL: brand('L'),
  BrandBlackHeadingXL: brand('XL'),
  BodyXL: regular(18, 24),
  BodyXLBold: bold(18, 24),
  BodyL: regular(16, 24),
  BodyLBold: bold(16, 24),
  BodyLLink: link(16, 24),
  BodyM: regular(14, 24),
  BodyMBold: bold(14, 24),
  BodyMCollapsed: regular(14, 16),
  BodyMCollapsedLink: link(14, 16),
  BodyMCollapsedBold: bold(14, 16),
  BodyS: regular(12, 16),
  BodySBold: bold(12, 16),
  BodyXS: regular(10, 16),
  BodyXSBold: bold(10, 16),
  BodyShortXS: regular(10, 12),
  BodyShortBoldXS: bold(10, 12),
  BodyShortS: regular(12, 14),
  BodyShortBoldS: bold(12, 14),
  BodyShortM: regular(14, 20),
  BodyShortBoldM: bold(14, 20),
  BodyShortMLink: link(14, 20),
  BodyShortL: regular(16, 20),
  BodyShortBoldL: bold(16, 20),
  BodyShortXL: regular(18, 20),
  BodyShortBoldXL: bold(18, 20),
});

export type TextVariant = keyof typeof TEXT_VARIANTS;

/**
 * Looks at own keys only. With `in`, an inherited name such as `toString` would pass as a variant.
 */
export const isTextVariant = (name: string): name is TextVariant =>
  Object.hasOwn(TEXT_VARIANTS, name);

/**
 * Accepts any string. An unknown name gives undefined, which `CorvantaText` replaces with `BodyL`.
 */
export function getTextVariant(name: string): TextStyle | undefined {
  return isTextVariant(name) ? TEXT_VARIANTS[name] : undefined;
}
